/**
 * The package writes some of its functions as text and has the browser read that, which the app's content security policy
 * forbids: else whatever text somebody smuggles into the page could run. These do the same without.
 */
const STATT: readonly (readonly [von: string, bis: string, neu: string])[] = [
  [
    'return new Function("body","return function "',
    '(body)}',
    `return Object.defineProperty(function () { return body.apply(this, arguments) }, 'name', { value: name })}`,
  ],
  [
    'var argsList="";var argsListWired="";',
    'var invokerFunction=new_(Function,args1).apply(null,args2);',
    `var invokerFunction = function () {
      if (arguments.length !== argCount - 2)
        throwBindingError('function ' + humanName + ' called with ' + arguments.length + ' arguments')
      var destructors = needsDestructorStack ? [] : null
      var wired = isClassMethodFunc ? [argTypes[1].toWireType(destructors, this)] : []
      for (var i = 2; i < argCount; ++i) wired.push(argTypes[i].toWireType(destructors, arguments[i - 2]))
      var rv = cppInvokerFunc.apply(null, [cppTargetFunc].concat(wired))
      if (needsDestructorStack) runDestructors(destructors)
      else
        argTypes.slice(isClassMethodFunc ? 1 : 2).forEach(function (type, i) {
          if (type.destructorFunction !== null) type.destructorFunction(wired[i])
        })
      if (returns) return argTypes[0].fromWireType(rv)
    };`,
  ],
  [
    'var params=["retType"];var args=[retType];',
    'var invokerFunction=new_(Function,params).apply(null,args);',
    `var invokerFunction = function (handle, name, destructors, args) {
      var offset = 0
      var werte = types.slice(1).map(function (type) {
        var wert = type.readValueFromPointer(args + offset)
        offset += type.argPackAdvance
        return wert
      })
      var rv = handle[name].apply(handle, werte)
      types.slice(1).forEach(function (type, i) { if (type.deleteObject) type.deleteObject(werte[i]) })
      if (!retType.isVoid) return retType.toWireType(destructors, rv)
    };`,
  ],
]

/** The same script, which reads no text as code. Another version of the package may need other places. */
export const ohneEval = (skript: string): string =>
  STATT.reduce((bisher, [von, bis, neu]) => {
    const anfang = bisher.indexOf(von)
    const ende = anfang < 0 ? -1 : bisher.indexOf(bis, anfang)
    if (ende < 0) throw new Error(`The package has changed: ${von}`)
    return bisher.slice(0, anfang) + neu + bisher.slice(ende + bis.length)
  }, skript)
