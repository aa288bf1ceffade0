using Game.Data;
using Game.Shell;
using QvEngine.Storage;
using QvMetaTable.Defines;
using Showings;
using Tests.Shared.Play;

namespace Journey.Tests.Start;

/// <summary>From the title into the first story, and into the town.</summary>
public sealed class StartTest
{
    [Theory]
    [InlineData(LocalizeType.KOR, "눌러서 시작", "백 년 동안", "마을")]
    [InlineData(LocalizeType.ENG, "Tap to begin", "For a hundred years", "Town")]
    [InlineData(LocalizeType.CHT, "點一下開始", "一百年來", "小鎮")]
    [InlineData(LocalizeType.JPN, "タップしてスタート", "百年のあいだ", "町")]
    [InlineData(LocalizeType.CHS, "点一下开始", "一百年来", "小镇")]
    public void A_new_player_is_told_a_story_and_comes_to_town_later_with_one_touch(LocalizeType language, string begin, string story, string town)
    {
        using var game = new PlayedGame();
        Preferences.SetInt("UserLanguageSetting", (int)language);
        game.Open();
        var player = game.Player;
        player.Tap(begin);
        player.Tap("_guest");
        player.Tap("_btnConfirm");
        player.Until(() => PlayedGame.Sees(story));

        var winning = TownStage.WinStages(1);
        player.Until(() => winning.IsCompletedSuccessfully);
        game.Kill(begin);
        player.Until(static () => Player.IsInTown);
        player.Until(() => PlayedGame.Sees(town));
        Assert.True(PlayedGame.Sees("Juno"));
        Assert.Equal(5, GameService.Instance.DataManager.Hero.GetHeroInventoryUnits().Count);
        Assert.All(Enum.GetValues<BadgeDataManager.Category>(), static marks => Assert.NotNull(GameService.Instance.DataManager.Badge.GetData(marks)));
        Assert.Empty(game.Errors);
    }
}
