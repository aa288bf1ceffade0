using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;

namespace Game.Battle.Units;

/// <content>What acts on the unit: its status effects bring functions with them, and it has some of its own.</content>
public abstract partial class UnitBase
{
    private int _metaId;

    /// <summary>The hero or the monster. A new one loses the functions of the old; its status effects stay.</summary>
    public int MetaId
    {
        get => _metaId;
        set
        {
            ClearFunction();
            _metaId = value;
            OnMetaIdChanged();
            UI.ChangeMetaId(value);

            // The next self of a boss can be of another colour.
            UI.ChangeColor(ColorType);
        }
    }

    internal List<IFunctionBase> OwnFunctions { get; } = [];

    /// <summary>For loops that only read.</summary>
    public FunctionsOf<T> Functions<T>() where T : class => new(this);

    public bool HasFunction<T>() where T : class => Functions<T>().GetEnumerator().MoveNext();

    /// <summary>The same as a list, for loops that change what the unit has.</summary>
    public bool HasFunction<T>(out List<T> functions) where T : class
    {
        functions = [];
        foreach (var function in Functions<T>()) functions.Add(function);
        return functions.Count > 0;
    }

    /// <summary>The unit keeps what can be kept.</summary>
    public void AddFunction(IFunctionBase function)
    {
        if (function is IHaveFunction) OwnFunctions.Add(function);
    }

    /// <summary>Takes the unit's own functions of a kind back.</summary>
    public void RemoveFunction<T>() where T : class
    {
        var gone = OwnFunctions.FindAll(static function => function is T);
        OwnFunctions.RemoveAll(static function => function is T);
        foreach (var function in gone) (function as IRevertFunction)?.Revert(this);
    }

    public void ClearFunction()
    {
        ResetStacks();
        RemoveFunction<IFunctionBase>();
    }

    /// <summary>Shows the unit in the look that counts most, or in its own.</summary>
    public void SetPrimeShape()
    {
        IFunctionShape? prime = null;
        foreach (var shape in Functions<IFunctionShape>())
        {
            if (prime == null || shape.ShapePrior < prime.ShapePrior) prime = shape;
        }

        UI.ChangeShape(prime?.Look);
    }

    /// <summary>The unit has become another one: its skills are to be read again.</summary>
    protected virtual void OnMetaIdChanged() { }

    protected void ResetStacks()
    {
        if (!HasFunction<FunctionStack>(out var stacks)) return;
        foreach (var stack in stacks)
        {
            stack.ResetStack(this);
            stack.UpdateUI(this, invokeUpFx: false);
        }
    }
}
