using Game.Features.Options;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Showings.Interface;

namespace Play.Tests.Data;

/// <summary>The settings, on a computer that keeps them.</summary>
[Collection(nameof(SignedInGame))]
public sealed class SettingTest : IDisposable
{
    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Switches_of_messages_pull_each_other_along_and_are_kept_when_the_page_closes()
    {
        _game.Arrive();
        _game.OpenStage();
        var alarms = Open();

        alarms.Turn(AlarmType.Notice_Event, false);
        Assert.All(Enum.GetValues<AlarmType>(), type => Assert.False(alarms[type]));
        alarms.Turn(AlarmType.Evening_Alarm, true);
        Assert.True(alarms[AlarmType.Notice_Event] && !alarms[AlarmType.Content]);
        alarms.Turn(AlarmType.SkyIsland, true);
        Assert.True(alarms[AlarmType.Content] && !alarms[AlarmType.LeagueWar]);
        alarms.Turn(AlarmType.SkyIsland, false);
        Assert.False(alarms[AlarmType.Content]);
        alarms.Turn(AlarmType.Content, true);
        alarms.Turn(AlarmType.Expedition, false);
        GameService.Instance.PageManager.CurrentPage!.Close();

        var kept = Open();
        Assert.All(Enum.GetValues<AlarmType>(), type => Assert.Equal(type != AlarmType.Expedition, kept[type]));
    }

    private static AlarmChoices Open()
    {
        PageExamples.All[PageId.Setting](GameService.Instance);
        return ContentBase.OfScene<SettingContent>().Alarms;
    }
}
