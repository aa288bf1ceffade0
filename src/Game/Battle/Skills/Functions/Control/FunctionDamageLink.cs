using Game.Battle.Units;

namespace Game.Battle.Skills.Functions.Control;

/// <summary>Units of a team that have it share their damage.</summary>
public sealed class FunctionDamageLink(string? linkFx) : IHaveFunction
{
    public string? LinkFx { get; } = linkFx;

    public static List<UnitBase> GetLinkUnits(UnitBase target) =>
        target.Battle.TeamManager.GetAliveUnits(target.MyTeamType).FindAll(static unit => unit.HasFunction<FunctionDamageLink>());
}
