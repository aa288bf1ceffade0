using Game.Battle.Skills.Functions;

namespace Game.Battle.Units;

/// <summary>
/// What a unit has of a kind: first from its status effects, then its own. A loop over it allocates nothing. It is for reading; a loop that puts something
/// on the unit or takes it away asks for a list.
/// </summary>
public readonly struct FunctionsOf<T>(UnitBase unit) where T : class
{
    private readonly UnitBase _unit = unit;

    public Enumerator GetEnumerator() => new(_unit);

    public struct Enumerator
    {
        private readonly List<IFunctionBase> _own;
        private Dictionary<int, StatusEffect>.ValueCollection.Enumerator _effects;
        private List<IFunctionBase>? _functions;
        private int _next;

        internal Enumerator(UnitBase unit)
        {
            _own = unit.OwnFunctions;
            _effects = unit.IngStatusEffects.Values.GetEnumerator();
            Current = null!;
        }

        public T Current { get; private set; }

        public bool MoveNext()
        {
            while (true)
            {
                while (_functions != null && _next < _functions.Count)
                {
                    if (_functions[_next++] is not T function) continue;
                    Current = function;
                    return true;
                }

                if (ReferenceEquals(_functions, _own)) return false;
                _functions = _effects.MoveNext() ? _effects.Current.Functions : _own;
                _next = 0;
            }
        }
    }
}
