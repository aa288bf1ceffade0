using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Battle.Results;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Units;
using Game.Services.Texts;
using Game.Settings;
using Game.Shell;
using Game.Stories;
using Game.Ui.Popups;
using QvApiModels.Advent;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Widgets;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using Showings;

namespace Game.Tests;

/// <summary>A developer writes down whom he wants to see fight.</summary>
public sealed class TestBattleTests : FramedTest
{
    private const string Rivals = """
        "FieldUnits": [{ "MetaId": 1002, "Lv": 5, "Hp": 0.5 }, { "MetaId": 1003, "Lv": 7 }]
        """;

    /// <summary>The levels of the enemies, and the share of their health that they begin with. A stage's own levels stand in its table.</summary>
    [Theory]
    [InlineData(""" "Scene": "CampaignTestScene", "StageID": 2000003, "EnemyHpPercent": 0.5 """, "{0}:0.5")]
    [InlineData(""" "Scene": "UnitTestScene", "StageId": 2000003, "EnemyType": "Hero", """ + Rivals, "5:0.5 7:1.0")]
    [InlineData(""" "Scene": "ChallengeTowerTestScene", "TowerID": 2100002 """, "{1}:1.0")]
    [InlineData(""" "Scene": "GuildRaidTestScene", "RaidBossId": 11, "MobLv": 2 """, "2:1.0")]
    [InlineData(""" "Scene": "SkyIslandStageTestScene", "StageID": 2300102 """, "{2}:1.0")]
    [InlineData(""" "Scene": "GuildWarTestScene", """ + Rivals, "5:0.5 7:1.0")]
    [InlineData(""" "Scene": "AdventFieldTestScene", "FieldId": 101, "FieldMobLv": 3, "OperationId": 111 """, "3:1.0")]
    [InlineData(""" "Scene": "AdventRaidTestScene", "ListId": 11, "Phase": 2, "OperationId": 111 """, "1:1.0")]
    public void A_file_says_who_fights(string settings, string enemies)
    {
        Open($$"""{ {{settings}}, "HelperID": 3, "CardUnits": [{ "MetaId": 1001, "Lv": 12, "Hp": 0.25, "Mp": 0.5 }] }""");
        var teams = Scenes.Find<IngameScene>()!.StageManager!.TeamManager;
        var hero = Assert.Single(teams.GetUnits(TeamType.Card));
        Assert.Equal((1001, 12, 0.25f, 0.5f), (hero.MetaId, hero.Level, MathF.Round(hero.HpPct, 2), MathF.Round(hero.MpPct, 2)));
        var tables = GameService.Instance.MetaTableManager;
        enemies = string.Format(CultureInfo.InvariantCulture, enemies,
            tables.CampaignRepository.GetOrThrow(2000003).WLvMin, tables.TowerRepository.GetOrThrow(2100002).W1M1Lv, tables.SkyIslandStageRepository.GetOrThrow(2300102).WLvMin);
        Assert.Equal(enemies, string.Join(' ', teams.GetUnits(TeamType.Field).Select(static unit => $"{unit.Level}:{unit.HpPct:0.0}").Distinct()));
        Step(frames: 200);
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
    }

    /// <summary>Whoever wants to move does not watch how they come one by one.</summary>
    [Fact]
    public void A_crowd_of_foes_comes_quickly_and_whole()
    {
        const int MostFrames = 150;
        string foes = string.Join(", ", Enumerable.Range(1002, 5).Select(static id => $$"""{ "MetaId": {{id}}, "Lv": 5 }"""));
        Open($$"""{ "Scene": "UnitTestScene", "StageId": 2000003, "EnemyType": "Hero", "FieldUnits": [{{foes}}], "CardUnits": [{ "MetaId": 1001, "Lv": 12 }] }""");
        var battle = Scenes.Find<IngameScene>()!.StageManager!;
        int frames = 0;
        for (; battle.BattleState < eBattleState.StartTurn && frames < 10 * MostFrames; frames++) Step(frames: 1);
        Assert.InRange(frames, 1, MostFrames);
        Assert.All(battle.TeamManager.GetUnits(TeamType.Field), static foe => Assert.True(foe.UI.HasCome));
    }

    /// <summary>Once he has awakened, Finn strikes somebody whenever a wave begins.</summary>
    [Fact]
    public void Who_falls_before_the_first_move_is_seen_to_fall()
    {
        Open("""{ "Scene": "UnitTestScene", "StageId": 2000003, "FieldUnits": [{ "MetaId": 3012 }, { "MetaId": 3012 }], "CardUnits": [{ "MetaId": 1012, "Lv": 60 }] }""");
        var battle = Scenes.Find<IngameScene>()!.StageManager!;
        var finn = battle.TeamManager.GetUnits(TeamType.Card)[0];
        finn.PassiveSkills.Add(new PassiveSkillContainer(1, PassiveSkillType.Awaken, battle.Tables.UnitCustomRepository.Get(finn.MetaId).AwakenSkill!));
        Until(() => Array.Exists(battle.TeamManager.GetUnits(TeamType.Field), static foe => foe.UI.IsDead));
    }

    /// <summary>The first wave leaves the player little time to read its number, and the next ones more.</summary>
    [Fact]
    public void Nothing_of_the_band_with_the_number_of_a_wave_lies_over_the_foes()
    {
        Open("""{ "Scene": "CampaignTestScene", "StageID": 2000003, "CardUnits": [{ "MetaId": 1001, "Lv": 12 }] }""");
        var battle = Scenes.Find<IngameScene>()!.StageManager!;
        Until(() => battle.BattleState >= eBattleState.StartTurn);
        List<Image> pieces = [];
        Scenes.Find<IngameSceneView>()!.GameObject.GetAllInChildren(pieces);
        var shine = Assert.Single(pieces, static piece => piece.GameObject is { Name: "shine", ActiveInHierarchy: true });
        Assert.Equal(0, shine.Color.A);
    }

    /// <summary>Whoever has skipped the lessons can still read how battles go.</summary>
    [Theory]
    [InlineData(2000003, PopupId.IngameGuide)]
    [InlineData(2000020, PopupId.CommonImageGuide)] // a boss has a guide of his own
    public void One_key_opens_the_guide_of_the_stage_or_that_of_all_battles(int stage, PopupId guide)
    {
        Open($$"""{ "Scene": "CampaignTestScene", "StageID": {{stage}}, "CardUnits": [{ "MetaId": 1001, "Lv": 12 }] }""");
        List<Button> keys = [];
        Scenes.Find<IngameSceneView>()!.GameObject.GetAllInChildren(keys);
        var key = Assert.Single(keys, static key => key.GameObject.ActiveInHierarchy && key.GameObject.Name.EndsWith("Guide", StringComparison.Ordinal));
        Until(() => Tap(key.Transform.ToWorld(key.Transform.Rect.Center), () => GameService.Instance.PopupManager.IsOpenPopup(guide)));
    }

    /// <summary>What the lesson lets one try costs nothing.</summary>
    [Fact]
    public void A_lesson_leads_to_a_boost_which_stays_with_the_helper()
    {
        Open("""{ "Scene": "CampaignTestScene", "StageID": 2000009, "HelperID": 1, "CardUnits": [{ "MetaId": 1001, "Lv": 12 }] }""");
        var enemies = Scenes.Find<IngameScene>()!.StageManager!.TeamManager.GetUnits(TeamType.Field);
        // Whoever learns what a boost does must not see it miss.
        Assert.All(enemies, static foe => Assert.Equal(0, foe[StatCategory.Current, StatType.Dodge]));
        var enemy = enemies[0];
        var helper = Scenes.Find<UIHelperPanel>()!;
        Until(() => Tap(helper.FindBoost(0)!.Position, () => Scenes.Find<UISelectBoost>() != null));
        Until(() => Tap(enemy.UI.CenterPos, () => enemy.CurrentHp < enemy.MaxHp));
        Until(static () => GameService.Instance.TutorialManager.IsPlaying(TutorialType.None));
        Assert.NotNull(helper.FindBoost(0));
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
    }

    /// <summary>Pip grows stronger with each wave, and Leo rages when he is nearly beaten. Nobody would know why.</summary>
    [Theory]
    [InlineData(1001)]
    [InlineData(1010)]
    public void A_passive_skill_says_its_name_when_it_acts(int hero)
    {
        Open($$"""{ "Scene": "CampaignTestScene", "StageID": 2000021, "CardUnits": [{ "MetaId": {{hero}}, "Lv": 40, "Hp": 0.2 }] }""");
        Scenes.Find<IngameScene>()!.StageManager!.AutoPlay = AutoPlayMode.Full;
        string name = LocalText.GetString($"passive_skill_data_StrName_{hero}_1");
        List<Text> texts = [];
        Until(() =>
        {
            texts.Clear();
            Scenes.Find<UICardUnit>()!.GameObject.GetAllInChildren(texts);
            return texts.Exists(text => text.Value == name);
        });
    }

    [Fact]
    public void Another_full_health_is_on_the_bars_when_its_skill_ends()
    {
        Open("""{ "Scene": "CampaignTestScene", "StageID": 2000003, "CardUnits": [{ "MetaId": 1001, "Lv": 12, "Hp": 0.5, "Mp": 0.5 }] }""");
        var battle = Scenes.Find<IngameScene>()!.StageManager!;
        var hero = battle.TeamManager.GetUnits(TeamType.Card)[0];
        UseSkill(new FunctionHp(0.2f));

        // An effect that has raised it is taken away.
        const int Stronger = 5001;
        hero.ApplyStatusEffect(Stronger, [0.1f], 3, null, null);
        var more = new FunctionHp(0.5f);
        more.Apply(hero);
        hero.IngStatusEffects[Stronger].Functions.Add(more);
        hero.ShowBars();
        UseSkill(new FunctionRemoveSEs([hero.IngStatusEffects[Stronger]]));

        void UseSkill(IFunctionBase output)
        {
            long before = hero.CurrentHp;
            var hit = new SkillHitInfo(FunctionType.StatPctHP, hero, hero);
            hit.FunctionOutputs.Add(output);
            hit.ApplyFunction();
            var skill = battle.StartRoutine(hero.UI.UseSkill(ActiveSkillType.Mana, [new FxHits(null, [hit])]));
            Until(() => !skill.IsRunning);
            Assert.NotEqual(before, hero.CurrentHp);
            List<Text> texts = [];
            Scenes.Find<UICardUnitStatusBar>()!.GameObject.GetAllInChildren(texts);
            Assert.Contains($"{hero.CurrentHp:N0}", texts.Select(static text => text.Value));
        }
    }

    [Fact]
    public void The_leader_of_a_parade_rises_with_the_next_part_of_his_story()
    {
        Open("""{ "Scene": "AdventRaidTestScene", "ListId": 11, "Phase": 2, "MobLv": 2, "CardUnits": [{ "MetaId": 1001, "Lv": 12 }] }""");
        var battle = Scenes.Find<IngameScene>()!.StageManager!;
        var boss = (AdventRaidBoss)battle.TeamManager.GetUnits(TeamType.Field)[0];
        boss.SetHp(0);
        var rising = battle.StartRoutine(boss.TryPhaseUp());
        Until(static () => Scenes.Find<StoryView>() is { CurrentStoryGroupId: > 0 });
        Assert.Equal(boss.Row.PhaseStartStory, Scenes.Find<StoryView>()!.CurrentStoryGroupId);
        Until(() => Tap(Vector2.Zero, () => !rising.IsRunning));
        Assert.True(boss.IsFullHp);
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
    }

    /// <summary>Not even an impatient player leaves the season's greatest win behind unseen.</summary>
    [Fact]
    public void A_win_over_the_leader_of_a_parade_is_left_only_after_its_score()
    {
        Open("""{ "Scene": "AdventRaidTestScene", "ListId": 11, "Phase": 3, "CardUnits": [{ "MetaId": 1001, "Lv": 12 }] }""");
        var scene = Scenes.Find<IngameScene>()!;
        var boss = (AdventRaidBoss)scene.StageManager!.TeamManager.GetUnits(TeamType.Field)[0];
        _ = ResultShow.Open(scene, new BattleResult.AdventRaid(boss, new AdventRaidResultResponse { IsClear = true }));
        var popups = GameService.Instance.PopupManager;
        bool isRead = false;
        Until(() =>
        {
            isRead |= popups.IsOpenPopup(PopupId.AdventScoreboard);
            if (popups.GetTopPopup() is { IsOpened: true } top) top.OnClick_Escape();
            return GameService.Instance.SceneController.IsBusy || !popups.IsOpenPopup(PopupId.IngameAdventResult);
        });
        Assert.True(isRead);
    }

    [Theory]
    [InlineData(0.5f, "Attack Over")]
    [InlineData(0, "Victory!")]
    public void The_result_of_a_raid_says_whether_the_leader_of_a_parade_is_beaten(float health, string title)
    {
        Open("""{ "Scene": "AdventRaidTestScene", "ListId": 11, "Phase": 3, "CardUnits": [{ "MetaId": 1001, "Lv": 12 }] }""");
        var scene = Scenes.Find<IngameScene>()!;
        var boss = (AdventRaidBoss)scene.StageManager!.TeamManager.GetUnits(TeamType.Field)[0];
        boss.SetHp(health);
        _ = ResultShow.Open(scene, new BattleResult.AdventRaid(boss, new AdventRaidResultResponse { IsClear = boss.IsBeaten }));
        List<Text> texts = [];
        GameService.Instance.PopupManager.GetTopPopup()!.GameObject.GetAllInChildren(texts);
        Assert.Contains(title, texts.Select(static text => text.Value));
    }

    [Fact]
    public void The_boss_of_a_guild_raid_rises_a_level_higher()
    {
        Open("""{ "Scene": "GuildRaidTestScene", "RaidBossId": 11, "MobLv": 2, "CardUnits": [{ "MetaId": 1001, "Lv": 12 }] }""");
        var battle = Scenes.Find<IngameScene>()!.StageManager!;
        var boss = (FieldRaidBoss)battle.TeamManager.GetUnits(TeamType.Field)[0];
        string level = LocalText.GetStringFormat("Guild_Raid_Level", boss.RaidLv + 1);
        boss.SetHp(0);
        battle.StartRoutine(boss.TryPhaseUp());
        var texts = new List<Text>();
        Scenes.Find<IngameSceneView>()!.GameObject.GetAllInChildren(texts);
        Until(() => texts.Exists(text => text.Value == level));
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
    }

    /// <summary>What the tap before has brought late is not tapped away again.</summary>
    private bool Tap(Vector2 place, Func<bool> isDone)
    {
        if (isDone()) return true;
        InputFeed.TouchDown(0, place);
        Step(frames: 1);
        InputFeed.TouchUp(0, place);
        Step(frames: 20);
        return isDone();
    }

    private void Until(Func<bool> condition)
    {
        for (long start = Stopwatch.GetTimestamp(); !condition(); Thread.Yield())
        {
            Assert.True(Stopwatch.GetElapsedTime(start) < Patience.Long, string.Join("\n", Errors));
            Step(frames: 1);
        }
    }

    private static void Open(string battle)
    {
        string path = Path.GetTempFileName();
        File.WriteAllText(path, battle);
        Assert.True(Showing.TryOpen($"battle:{path}", out string problem), problem);
        File.Delete(path);
    }
}
