using Game.Battle.Flow;
using Game.Battle.Skills.Functions.Control;
using Game.Services;
using QvMetaTable.Custom;

namespace Game.Battle.Units;

/// <summary>Both teams of a battle, and everything that can be asked of their units. Lists are new ones, in the order of the teams and their places.</summary>
public sealed partial class TeamManager(IBattle battle)
{
    /// <summary>The battle's call when a unit is seen to fall. Its id is the first number.</summary>
    public const string OnUnitDead = "OnUnitDead";

    private readonly TeamBase?[] _teams = new TeamBase?[2];

    /// <summary>Whether the battle is decided.</summary>
    public bool HasDeadTeam => IsAllDead(TeamType.Field) || IsAllDead(TeamType.Card);

    /// <summary>Whether skills and boosts would find nobody on one side: beaten for good, or a boss who has not risen again yet.</summary>
    public bool HasFallenTeam => Teams.Any(static team => team.IsAllDead);

    /// <summary>Whether an enemy will strike in its coming phase.</summary>
    public bool IsFieldTeamGoingToAttackThisTurn => Array.Exists(GetUnits(TeamType.Field), static unit => unit is FieldUnit { AssailableThisTurn: true });

    private IEnumerable<TeamBase> Teams => _teams.OfType<TeamBase>();

    private IEnumerable<UnitBase> Units => Teams.SelectMany(static team => team.Units);

    private CardTeam CardTeam => (CardTeam)GetTeam(TeamType.Card);

    /// <summary>The team takes the place of the one that was on its side.</summary>
    public void AddTeam(TeamBase team) => _teams[(int)team.TeamType] = team;

    /// <summary>The enemies of a new wave.</summary>
    public void SetAwayTeam(WaveData waveData, int curWave) => ((FieldTeam)GetTeam(TeamType.Field)).Set(waveData.FormationId, waveData.Monsters, curWave);

    public bool HasUnits(TeamType teamType) => GetUnits(teamType).Length > 0;

    public void ClearUnits(TeamType teamType) => GetTeam(teamType).ClearUnits();

    /// <summary>A boss who will rise again is not beaten.</summary>
    public bool IsAllDead(TeamType teamType) => Array.TrueForAll(GetUnits(teamType), static unit => unit.IsBeaten);

    /// <summary>All units of a team, the fallen too.</summary>
    public UnitBase[] GetUnits(TeamType teamType) => _teams[(int)teamType]?.Units ?? [];

    public UnitBase? GetUnitById(TeamType teamType, long uid) => Array.Find(GetUnits(teamType), unit => unit.UId == uid);

    public UnitBase GetUnitById(long uid) =>
        Units.FirstOrDefault(unit => unit.UId == uid) ?? throw new KeyNotFoundException($"해당 유니크 아이디를 갖고 있는 팀이 없어요. {uid}");

    /// <param name="excludeUid">A unit that is not meant, or 0.</param>
    public List<UnitBase> GetAliveUnits(TeamType teamType, long excludeUid = 0) => [.. GetUnits(teamType).Where(unit => !unit.IsHpZero && unit.UId != excludeUid)];

    /// <summary>The fallen who can be brought back.</summary>
    public List<UnitBase> GetDeadUnits(TeamType teamType) => [.. GetUnits(teamType).Where(static unit => unit.IsHpZero && unit is not FieldWarMember { FellEarlier: true })];

    public List<UnitBase> GetDeadUnits() => [.. Units.Where(static unit => unit.IsHpZero)];

    /// <summary>The one with the smallest share of its health. When nobody is hurt it is anybody.</summary>
    public UnitBase GetLowestHpUnit(TeamType teamType) =>
        GetAliveUnits(teamType).Where(static unit => unit.HpPct < 1).MinBy(static unit => unit.HpPct) ?? GetRandomUnit(teamType);

    /// <summary>Somebody who stands. When nobody does it is anybody.</summary>
    public UnitBase GetRandomUnit(TeamType teamType, long excludeUid = 0) =>
        Pick(GetAliveUnits(teamType, excludeUid)) ?? Pick(GetUnits(teamType)) ?? throw new InvalidOperationException($"The {teamType} team has no units.");

    /// <summary>Somebody who draws skills to himself.</summary>
    public UnitBase? GetTauntUnit(TeamType teamType) => Pick(GetAliveUnits(teamType).FindAll(static unit => unit.HasFunction<IFunctionTaunt>()));

    /// <summary>Who stands on the left and on the right of a unit.</summary>
    public List<UnitBase> GetSidedUnit(UnitBase center)
    {
        var team = GetTeam(center.MyTeamType);
        return [.. new[] { team.GetLeftUnit(center.Index), team.GetRightUnit(center.Index) }.OfType<UnitBase>()];
    }

    /// <summary>Who has a kind of function, with all that he has of it.</summary>
    /// <param name="dead">Whether the fallen count.</param>
    public List<(UnitBase Unit, List<T> Functions)> GetUnitsWithFunction<T>(bool dead) where T : class
    {
        List<(UnitBase Unit, List<T> Functions)> found = [];
        foreach (var unit in Units)
        {
            if ((dead || !unit.IsHpZero) && unit.HasFunction<T>(out var functions)) found.Add((unit, functions));
        }

        return found;
    }

    public int GetUnitMedianLv(TeamType teamType) => Util.GetMedianVal(GetUnits(teamType).Select(static unit => unit.Level));

    private TeamBase GetTeam(TeamType teamType) => _teams[(int)teamType] ?? throw new InvalidOperationException($"The battle has no {teamType} team yet.");

    private UnitBase? Pick(IReadOnlyList<UnitBase> units) => units.Count > 0 ? units[battle.Dice.Next(units.Count)] : null;
}
