using System.Collections;
using Game.Battle.Units;

namespace Game.Battle.Skills.Functions.Shapes;

/// <summary>Shows on its unit as long as it is there.</summary>
public interface IFunctionShape : IHaveFunction
{
    /// <summary>Which of several looks a unit takes: the first of these.</summary>
    enum eShapePrior
    {
        Monkey,
        CurseDoll,
        DreamDoll,
        SoulConnect,
        Barrier,
    }

    eShapePrior ShapePrior { get; }

    /// <summary>Another look for the unit, if it takes one.</summary>
    ShapeLook? Look { get; }

    void CreateUI(UnitBase hasUnit);

    /// <summary>Runs when the function has gone from the unit.</summary>
    IEnumerator ClearUI(UnitBase hasUnit);
}
