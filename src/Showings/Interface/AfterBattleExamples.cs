/*
 * Opens result screens and unit details on top of a real battle that has been started for them.
 * Each entry of All goes through Show or Explain, and both get their battle from Fight, which
 * steps frames until the field has units. Show then halts the battle, lets the entry write to its
 * log and opens the result made from it. Explain instead puts effects on one unit and opens its
 * details.
 */
using Game.Battle.Flow;
using Game.Battle.Results;
using Game.Battle.Units;
using Game.Shell;
using Game.Ui.Popups;
using QvApiModels.Advent;
using QvEngine;

namespace Showings.Interface;

/// <summary>What tells of fighters: each lies over a battle that has just begun, and whose books say that much has happened.</summary>
internal static class AfterBattleExamples
{
    /// <summary>One without a lesson.</summary>
    private const string QuietStage = "2-5";

    private static readonly LogValue[] Deeds =
        [LogValue.NrmDeltaHp, LogValue.SkillDeltaHp, LogValue.TakeNrmDeltaHp, LogValue.TakeSkillDeltaHp, LogValue.HpRecovery, LogValue.TakeHpRecovery];

    public static IReadOnlyDictionary<string, Action<GameService>> All { get; } = new Dictionary<string, Action<GameService>>
    {
        ["RaidResult"] = static game => Show(game, "raid", static battle => new BattleResult.GuildRaid((FieldRaidBoss)Struck(battle, 0.4f), 1200, 1500)),
        ["ParadeResult"] = static game => Show(game, "advent", static battle => new BattleResult.AdventRaid(
            (AdventRaidBoss)Struck(battle, 0), new AdventRaidResultResponse { ClearAcquires = PopupExamples.Spoils[..4] })),
        ["DuelResult"] = static game => Show(game, "duel", static battle =>
        {
            UnitBase[] all = [.. battle.TeamManager.GetUnits(TeamType.Field), .. battle.TeamManager.GetUnits(TeamType.Card)];
            // Spreads uneven amounts over the units, some of them zero. Unit 0 gets 0 for the
            // first deed and, for the fourth, 3 * 5170 / 4 = 3877 in whole numbers.
            for (int i = 0; i < all.Length; i++)
                for (int deed = 0; deed < Deeds.Length; deed++) battle.BattleLog.Add(all[i].UId, Deeds[deed], (i + deed) % 4 * 5170 / (deed + 1));
            return new BattleResult.GuildDuel(true);
        }),
        ["HeroInfo"] = static game => Explain(game, TeamType.Card),
        ["MonsterInfo"] = static game => Explain(game, TeamType.Field),
    };

    /// <summary>
    /// The end is made only after the wait and the halt, so what it writes to the log meets a
    /// battle whose routines no longer run.
    /// </summary>
    private static void Show(GameService game, string mode, Func<IngameStageManager, BattleResult> end)
    {
        var scene = Fight(game, mode);
        // A guide that one reads before the first turn would lie over the end.
        while (scene.StageManager!.BattleState < eBattleState.StartTurn && !game.PopupManager.IsOpenPopup(PopupId.CommonImageGuide)) FrameLoop.Step();
        // The battle must stand still before the popups are closed and the result opens, or its
        // routines could go on beneath the result.
        scene.StageManager.StopAllRoutines();
        game.PopupManager.CloseAll();
        PageExamples.Finish(ResultShow.Open(scene, end(scene.StageManager)));
    }

    private static void Explain(GameService game, TeamType team)
    {
        var battle = Fight(game, QuietStage).StageManager!;
        var unit = battle.TeamManager.GetUnits(team)[0];
        // The first two effects of the table will do; the unit puts them on itself, so that its
        // details have something to list.
        int[] effects = [.. game.MetaTableManager.StatusEffectRepository.GetValues().Take(2).Select(static row => row.Id)];
        foreach (int effect in effects) unit.ApplyStatusEffect(effect, [0.2f, 0.2f, 0.2f], 2, unit, null);
        battle.Show.ShowUnit(unit);
    }

    /// <param name="left">The share of its health.</param>
    private static UnitBase Struck(IngameStageManager battle, float left)
    {
        var boss = battle.TeamManager.GetUnits(TeamType.Field)[0];
        // Read before SetHp, since the log needs the difference: a boss at 10000 set to 0.4 keeps
        // 4000 and has 6000 written as damage taken.
        long before = boss.CurrentHp;
        boss.SetHp(left);
        battle.BattleLog.Add(boss.UId, LogValue.TakeNrmDeltaHp, before - boss.CurrentHp);
        return boss;
    }

    /// <summary>A battle in which both sides have come.</summary>
    private static IngameScene Fight(GameService game, string mode)
    {
        // The scene is fetched after the stage has been entered, and frames are stepped by hand
        // because the units arrive only as the game runs.
        BattleStage.Enter(game, mode);
        var scene = (IngameScene)game.SceneController.GetCurScene()!;
        while (!scene.StageManager!.TeamManager.HasUnits(TeamType.Field)) FrameLoop.Step();
        return scene;
    }
}
