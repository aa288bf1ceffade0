using Battle.Tests.Flow;
using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Battle.Units;
using Game.Data;
using Game.Services;
using Game.Settings;
using Game.Shell;
using QvApiModels.Hero;
using QvEngine;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Battle.Tests.Soak;

/// <summary>A battle that a number decides: its stage, its troop, and every random draw in it. It plays by itself to its end.</summary>
internal sealed class SoakBattle
{
    /// <summary>At some fifty frames each, more turns than any player would sit through.</summary>
    private const int MaxTurns = 2000;
    private const int MaxFramesPerTurn = 3000;
    private const int TroopSize = 5;

    private readonly Random _dice;
    private readonly Action<SoakBattle> _begin;
    private readonly Books _books = new();

    /// <param name="seed">The same number is the same battle, picture or not.</param>
    public SoakBattle(int seed)
    {
        _dice = new Random(seed);
        (string name, _begin) = SoakModes.All[seed % SoakModes.All.Count];
        Name = $"{seed}: {name}";
    }

    public string Name { get; private set; }

    public IngameStageManager Battle { get; private set; } = null!;

    public int Frames { get; private set; }

    public int Turns => Battle.BattleLog.GetTurn(ExtractType.Total);

    private static DataManager Managers => GameService.Instance.DataManager;

    private static Game.MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;

    /// <summary>Runs the battle to its end.</summary>
    /// <returns>What was wrong with it, or null.</returns>
    public string? Play()
    {
        List<string> errors = [];
        Log.Written += Note;
        try
        {
            _begin(this);
            (int turns, int frames) = (0, 0);
            while (!Battle.Ended)
            {
                FrameLoop.Step();
                Frames++;
                if (errors.Count > 0) return $"{Name}, turn {Turns}: {errors[0]}";
                if (FindFault() is { } fault) return $"{Name}, turn {Turns}: {fault}";
                if (Turns != turns) (turns, frames) = (Turns, 0);
                if (++frames > MaxFramesPerTurn) return $"{Name}, turn {Turns}: hangs in {Battle.BattleState}, board {(Battle.Match3GameSystem.IsInputOpen ? "open" : "closed")}";
                if (turns > MaxTurns) return $"{Name}: finds no end";
                if (_dice.Next(200) == 0) Interfere();
            }

            End();
            if (errors.Count > 0) return $"{Name}, at its end: {errors[0]}";
            return _books.Faults.Count > 0 ? $"{Name}: {_books.Faults.Count} faults in the books: {_books.Faults[0]}" : null;
        }
        catch (Exception failure)
        {
            return $"{Name}: {failure}";
        }
        finally
        {
            End();
            Log.Written -= Note;
        }

        void Note(LogLevel level, string message)
        {
            if (level == LogLevel.Error) errors.Add(message);
        }
    }

    /// <summary>Health lies between none and all of it, who has none is dead, and the dead carry nothing. Only the boss of a raid rises with all that is on him.</summary>
    private string? FindFault()
    {
        foreach (var unit in Battle.TeamManager.GetUnits(TeamType.Card).Concat(Battle.TeamManager.GetUnits(TeamType.Field)))
        {
            bool isSound = unit.CurrentHp >= 0 && unit.CurrentHp <= unit.MaxHp && unit.IsHpZero == unit.IsDead
                && (!unit.IsDead || unit is RaidBoss || unit.IngStatusEffects.Count == 0);
            if (!isSound) return $"{unit.MyTeamType} {unit.MetaId} is {(unit.IsDead ? "dead" : "alive")} with {unit.CurrentHp} of {unit.MaxHp} health and {unit.IngStatusEffects.Count} status effects";
        }

        return null;
    }

    private void End()
    {
        if (Battle == null) return;
        Battle.Clear();
        Battle.GameObject.Destroy();
        _books.Close();
        FrameLoop.Step();
    }

    /// <summary>Any row of a table.</summary>
    public T Pick<T>(IReadOnlyList<T> rows)
    {
        var row = rows[_dice.Next(rows.Count)];
        return row;
    }

    public int Number(int least, int most) => _dice.Next(least, most + 1);

    /// <param name="name">What makes this battle of the mode unlike the others.</param>
    public void Begin<T>(string name, Action<T> initialize) where T : IngameStageManager, new()
    {
        Name += $" {name}";
        var battle = new GameObject("Battle").Add<T>();
        Battle = battle;
        battle.Setting = new BattleSetting(Tables, new EventManager(), new HeadlessPuzzle(), _books)
        {
            GetUnitStat = Managers.Hero.GetUnitStat,
            Helper = _dice.Next(2) == 0 && Tables.GameModeRepository.Get(battle.Mode) is { CanUseHelper: true } ? PickHelper() : null,
            AutoPlay = AutoPlayMode.Full,
            Dice = new Random(_dice.Next()),
            Seed = (uint)_dice.Next(1, int.MaxValue),
            IsOffline = true,
        };
        initialize(battle);
        battle.StartBattleProcess();
    }

    /// <summary>Against a troop of about the same level.</summary>
    public void BeginRival<T>(Action<T, List<HeroInventoryUnitWithCostume>, List<HeroInventoryUnitWithCostume>> initialize) where T : IngameStageManager, new()
    {
        int level = Number(5, 60);
        var rivals = PickHeroes(level);
        Begin<T>($"{level}", battle => initialize(battle, PickHeroes(level), rivals));
    }

    /// <summary>Five heroes around a level, with any skills that they can have by then.</summary>
    public List<HeroInventoryUnitWithCostume> PickHeroes(int level)
    {
        IReadOnlyList<UnitData> units = [.. Tables.UnitRepository.GetValues().Where(static unit => unit.ColorType is >= ColorType.Red and <= ColorType.Purple)];
        List<HeroInventoryUnitWithCostume> heroes = [];
        while (heroes.Count < TroopSize)
        {
            var unit = Pick(units);
            if (heroes.Exists(hero => hero.UnitMetaId == unit.Id)) continue;
            int own = Math.Max(1, level + _dice.Next(-5, 6));
            heroes.Add(new HeroInventoryUnitWithCostume
            {
                Id = heroes.Count + 1,
                UnitMetaId = unit.Id,
                Level = own,
                PromoteCount = own / 25,
                SkillLevels = [_dice.Next(1, 6), _dice.Next(1, 6), _dice.Next(1, 6)],
                EquipLevels = [0, 0, 0],
                IsAwaken = _dice.Next(4) == 0,
            });
            Managers.Hero.SetStat(heroes[^1]);
        }

        return heroes;
    }

    private HelperDataManager.Helper? PickHelper()
    {
        int id = Pick(Tables.HelperRepository.GetValues()).Id;
        Managers.Helper.SetHelper(new() { HelperId = id, SupplyCounts = [2, 2, 2] });
        return Managers.Helper.GetHelper(id);
    }

    /// <summary>What players do beside the board: a boost for somebody, a mark on an enemy, another way of playing.</summary>
    private void Interfere()
    {
        var anybody = Pick(Battle.TeamManager.GetUnits(_dice.Next(2) == 0 ? TeamType.Card : TeamType.Field).DefaultIfEmpty(null!).ToArray());
        if (anybody == null) return;
        switch (_dice.Next(3))
        {
            case 0 when Battle.Setting.Helper is { } helper:
                int slot = _dice.Next(helper.Boosts.Length);
                if (helper.Boosts[slot].MetaData is { } boost) Battle.UseBoost(new SelectTargetContainer(UseFunctionCategory.Boost, boost.Id, anybody.UId, [slot]));
                break;
            case 1:
                Battle.EventManager.FireEvent(HudEvents.SelectTarget, anybody.UId);
                break;
            default:
                Battle.EventManager.FireEvent(HudEvents.UseSkill, anybody.UId);
                break;
        }
    }
}
