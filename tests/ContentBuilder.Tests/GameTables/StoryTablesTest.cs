using System.Globalization;
using ContentBuilder.Figures;
using ContentBuilder.Names;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Tables.Client;
using static QvMetaTable.Tables.Client.StorySystemData;

namespace ContentBuilder.Tests.GameTables;

/// <summary>Stories come at their moment, and their speakers can act them. The game passes over such slips in silence.</summary>
public sealed class StoryTablesTest(BuiltTables files) : IClassFixture<BuiltTables>, IAsyncLifetime
{
    private readonly MetaTableService _tables = new(files);
    private readonly ClientMetaTableService _client = new(files);

    private IEnumerable<StorySystemData> Pages => _client.StorySystemRepository.GetValues();

    private IEnumerable<StoryReplayData> Library => _client.StoryReplayRepository.GetValues();

    public Task InitializeAsync() => Task.WhenAll(_tables.LoadAsync(0), _client.LoadAsync(0));

    public Task DisposeAsync() => Task.CompletedTask;

    [Fact]
    public void Every_speaker_is_painted_and_can_do_what_is_asked()
    {
        var figures = FigureBook.All.SelectMany(figure => figure.Dresses.Prepend((figure.Path, figure.Build))).ToDictionary(StringComparer.OrdinalIgnoreCase);
        var moves = _client.NpcSpineViewRepository.GetValues().ToDictionary(row => row.Id, row => Assert.Contains(BuiltNames.FigureOf(row), figures)().Moves.Keys.ToHashSet());
        Assert.All(Pages.Where(page => page.CharSpineId > 0), page => Assert.Empty(Named(["idle", "talk", page.SpineStartAnimation, page.SpineEmotionAnimation]).Except(moves[page.CharSpineId])));

        (int Place, string?[] Moves)[] askedByScreens =
        [
            (8600000, ["gacha", "gacha2"]), (8600001, ["idle2"]), (8600010, ["idle_nobook"]), (8600021, ["idle2"]),
            (8600005, [.. _client.GuildNPCReactionRepository.Get("clerk")!.Select(row => row.GuildNpcAnimation)]),
        ];
        Assert.All(askedByScreens, asked => Assert.Empty(Named(asked.Moves).Except(moves[_client.UINpcSettingRepository.GetOrThrow(asked.Place).NpcSpineId])));
    }

    [Fact]
    public void The_moment_of_every_story_comes()
    {
        var openings = Pages.DistinctBy(page => page.GroupId).ToArray();
        Assert.Empty(Enumerable.Range(1, 5).Except(openings.Select(page => page.GroupId)));

        var stages = _tables.CampaignRepository.GetValues();
        int[] awaited =
        [
            .. Awaited(StartType.StageStart),
            .. Named(Library.Select(row => row.UnlockValue)).Select(id => int.Parse(id, CultureInfo.InvariantCulture)),
        ];
        Assert.Empty(awaited.Except(stages.Select(stage => stage.Id)));
        Assert.Empty(Awaited(StartType.ChapterStart).Except(stages.Select(stage => stage.Chapter)));

        var guided = _tables.OutgameTutorialRepository.GetValues().Select(row => row.ClearStageId);
        Assert.Empty(Awaited(StartType.OnOutgameTutorial).Except(guided));
        Assert.Empty(_tables.ContentsUnlockRepository.GetValues().Select(row => row.CampaignStageId).Except(guided));

        IEnumerable<int> Awaited(StartType start) => openings.Where(page => page.StartEnum == start).Select(page => page.StartEnumValue);
    }

    [Fact]
    public void No_story_waits_for_a_reader_in_vain()
    {
        IEnumerable<int> told =
        [
            .. Library.Select(row => row.StoryGroupId),
            .. _tables.EventWeeklyAttendanceRepository.GetValues().Select(row => row.StoryGroupId),
            .. _tables.AdventLobbyRepository.GetValues().SelectMany(row => (int[])[row.PrologueStoryId, row.FieldEnterStoryId]),
            .. _tables.AdventScoutingQuestRepository.GetValues().SelectMany(row => (int[])[row.StartStoryId, row.EndStoryId]),
            .. _tables.AdventFieldRepository.GetValues().Select(row => row.StageStartStory),
            .. _tables.AdventBossRepository.GetValues().Select(row => row.PhaseStartStory),
        ];
        Assert.Empty(Pages.Where(page => page.StartEnum == StartType.Event).Select(page => page.GroupId).Except(told));
    }

    [Fact]
    public void A_locked_page_names_the_stage_that_opens_it() =>
        Assert.All(Library.Where(row => row.UnlockType == StoryReplayData.StoryUnlockType.StageClear), row => Assert.EndsWith($"_{row.UnlockValue}", row.ScriptUnlock, StringComparison.Ordinal));

    [Fact]
    public void Pip_wins_the_prologue_and_is_nobodys_to_own()
    {
        const int Pip = 1000;
        var pip = _tables.UnitRepository.GetOrThrow(Pip);
        Assert.Equal(SpeciesType.Player, pip.SpeciesType);
        Assert.NotEqual(ItemCategory.SoulStone, _tables.ItemRepository.GetOrThrow(pip.SoulStoneId).Category);
        Assert.All(new IVerify[] { _tables.UnitRepository, _client.NpcSpineViewRepository }, table => Assert.True(table.Verify(_tables).Success, table.Verify(_tables).Report));

        Assert.All([2210000, 2210001], id =>
        {
            var stage = _client.TutorialStageRepository.GetOrThrow(id);
            int[][] waves = StageWaves.Of(_tables, stage);
            Assert.Equal(_tables.UnitFormationRepository.GetOrThrow(stage.WBFormationId).Count, Assert.Single(waves).Length);

            var (turns, health) = new BattleEstimate(_tables).Fight([Pip], level: 1, promotions: 0, waves, monsterLevel: 1);
            Assert.InRange(turns, 1, 8);
            Assert.InRange(health, .6f, 1);
        });
    }

    private static IEnumerable<string> Named(IEnumerable<string?> cells) => cells.OfType<string>().Where(cell => cell.Length > 0).Distinct();
}
