using Game.Battle.Repeat;
using Game.Shell;
using Game.Stories;
using QvApiModels.Campaign;
using QvMetaTable.Defines;
using QvMetaTable.Tables.Client;

namespace Play.Tests.Data;

/// <summary>Which lessons and stories the player still has before them.</summary>
[Collection(nameof(SignedInGame))]
public sealed class LessonMemoryTest : IDisposable
{
    private readonly SignedInGame _game = new();

    private static GameService Game => GameService.Instance;

    public void Dispose()
    {
        // No lesson may go on in the next test.
        Game.TutorialManager.OnInitialize();
        _game.Dispose();
    }

    [Fact]
    public void A_lesson_that_had_to_wait_does_not_bring_back_a_later_one()
    {
        const int StageOfGear = 2000017, EndOfChapter = 2000020, AboutGear = 14, Story = 17;
        _game.Arrive();
        Assert.Equal(0, Choose(StageOfGear, areDoorsKnown: false));
        Assert.Equal(Story, Choose(EndOfChapter, areDoorsKnown: false));
        Assert.Equal(AboutGear, Choose(EndOfChapter, areDoorsKnown: true));
        Assert.Equal(0, Choose(EndOfChapter, areDoorsKnown: true));

        static int Choose(int stage, bool areDoorsKnown)
        {
            int id = Game.TutorialManager.ChooseForTown(stage, isRepeating: false, areDoorsKnown);
            if (id != 0) Game.TutorialManager.Play(id, TutorialType.OutGame);
            return id;
        }
    }

    [Fact]
    public void No_run_sets_off_before_the_opening_of_a_chapter()
    {
        const int EndOfChapter = 2000040, NextChapter = 3;
        _game.Arrive();
        SignedInGame.Data.GameMode.SetGameMode(GameMode.Campaign);
        SignedInGame.Data.Campaign.UpdateCampaignStage(new Stage { StageId = EndOfChapter, NextStageId = EndOfChapter + 1 });
        Assert.True(RepeatBattleService.IsPlayerNeededNext);
        Game.StoryManager.SaveStoryDone(StorySystemData.StartType.ChapterStart, NextChapter);
        Assert.False(RepeatBattleService.IsPlayerNeededNext);
    }
}
