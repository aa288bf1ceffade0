using Game.Data;
using Game.Shell;
using LocalServer.Auth;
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
    [InlineData(LocalizeType.CHS, "点击开始", "一百年来", "小镇")]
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

    /// <summary>What the game and its server have written since the first version: the token here, and what it is known by there.</summary>
    [Fact]
    public void An_older_save_still_knows_its_player()
    {
        const string Device = """{ "LastMemberId": 100001, "SignedIn": 100001, "Members": [ { "Id": 100001, "Token": "0123456789abcdef0123456789abcdef0123456789abcdef0123456789abcdef", "Nation": "US", "Links": {} } ] }""";
        const string Key = "a8ae6e6ee929abea3afcfc5258c8ccd6f85273e0d4626d26c7279f3250f77c8e";
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        long before = GameService.Instance.DataManager.User.UserId;
        game.Arrange(static player =>
        {
            (string newer, Membership member) = Membership.All(player.Call).Single();
            player.Call.World<Membership>(Key).UserIdByRegion = new(member.UserIdByRegion);
            player.Call.Remove<Membership>(newer);
        });
        PlayerFiles.Write("platform.json", Device);

        game.BreakOff();
        Assert.Equal(before, GameService.Instance.DataManager.User.UserId);
        Assert.Empty(game.Errors);
    }
}
