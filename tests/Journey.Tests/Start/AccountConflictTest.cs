using Game.Features.Options;
using Game.Platform;
using Game.Settings;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Member;
using Tests.Shared.Play;

namespace Journey.Tests.Start;

/// <summary>A guest wants to link an account that leads to somebody else already, whose player had signed out.</summary>
public sealed class AccountConflictTest
{
    private const string NewAccount = "New Account", FirstAccount = "_btnsChoice";

    private static GameService Game => GameService.Instance;

    [Fact]
    public void Whoever_the_player_keeps_is_there_when_they_sign_in_with_the_account()
    {
        using var game = new PlayedGame();
        var player = game.Player;
        game.Open();
        player.BecomePlayer("Juno");
        game.Arrange(static inside => inside.Account.Level = 42);
        Link(player, NewAccount);
        player.Until(static () => Game.PlatformService.IsSnsLogin(SnsProvider.Facebook));

        MeetAsGuest(game, "Berta", "Juno(Lv. 42)");
        Keep(player, "_btnCurrentAccount", "Berta");
        MeetAsGuest(game, "Carla", "Berta(Lv. 2)");
        Keep(player, "_btnConflictAccount", "Berta");

        // Whoever was deleted keeps nobody from the account.
        game.Arrange(static inside => (inside.Account.State, inside.Account.DeleteAt) = (User.STATE_DEL_REQ, 1));
        BeginAsGuest(game, "Dora");
        Keep(player, choice: null, "Dora");
        Assert.Empty(game.Errors);
    }

    /// <summary>On the way to another server a guest picks an account that nobody has yet, and says who they are there.</summary>
    [Fact]
    public void A_guest_who_changes_the_server_and_signs_in_with_an_account_has_lost_nothing()
    {
        using var game = new PlayedGame();
        var player = game.Player;
        game.Open();
        player.BecomePlayer("Juno");
        ContentBase.OfScene<SettingContent>().SelectServer(Game.CDNConfig.GetServerInfoList()[0]);
        Assert.False(Game.PopupManager.IsOpenPopup(PopupId.CommonMessageConfirmCancel));      // they are on it already
        HomeRegion.Forget();
        Game.PlatformService.ChangeServer();
        player.Until(static () => !Player.IsInTown);
        player.Tap("Tap to begin");
        player.Tap("_facebook");
        player.Tap(NewAccount);

        player.Tap("Juno(Lv. 2)");
        player.Tap("_btnConfirm");
        player.Tap("Tap to begin");
        player.Until(static () => Player.IsInTown);
        Assert.Equal("Juno", Game.DataManager.User.User?.Nickname);
        Assert.True(Game.PlatformService.IsSnsLogin(SnsProvider.Facebook));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_guest_who_was_deleted_makes_room_for_a_new_one()
    {
        using var game = new PlayedGame();
        var player = game.Player;
        long before = ComeBackToBeDeleted(game);
        player.Tap("Begin Anew");
        player.SignIn();
        player.SkipStory();
        Assert.NotEqual(before, Game.DataManager.User.UserId);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_guest_who_is_being_deleted_waits_while_others_play()
    {
        using var game = new PlayedGame();
        var player = game.Player;
        long juno = ComeBackToBeDeleted(game);
        player.Tap("No");
        game.Kill();
        player.Tap("_facebook");
        player.Tap(NewAccount);
        player.SkipStory();
        Assert.NotEqual(juno, Game.DataManager.User.UserId);

        game.Kill();
        player.Tap("Sign in: Guest");
        player.Tap("Play as Guest");
        player.Tap("Yes");
        player.Until(static () => Player.IsInTown);
        Assert.Equal(juno, Game.DataManager.User.UserId);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Somebody_new_without_a_name_keeps_nobody_from_their_own_player()
    {
        using var game = new PlayedGame();
        var player = game.Player;
        game.Open();
        player.BecomePlayer("Juno");
        long juno = Game.DataManager.User.UserId;
        Link(player, NewAccount);
        player.Until(static () => Game.PlatformService.IsSnsLogin(SnsProvider.Facebook));
        ContentBase.OfScene<SettingContent>().Logout();
        player.Until(() => !Player.IsInTown && game.HasSignedOut(juno));
        player.SignIn();
        player.SkipStory();
        long newcomer = Game.DataManager.User.UserId;

        game.Kill();
        player.Tap("_facebook");
        player.Until(static () => PlayedGame.Sees("Juno(Lv. 2)"));
        player.Tap(FirstAccount);
        player.Until(static () => Player.IsInTown);
        Assert.Equal(juno, Game.DataManager.User.UserId);

        // Nor have they lost what little they have.
        ContentBase.OfScene<SettingContent>().Logout();
        player.Until(() => !Player.IsInTown && game.HasSignedOut(juno));
        player.SignIn();
        player.SkipStory();
        Assert.Equal(newcomer, Game.DataManager.User.UserId);
        Assert.Empty(game.Errors);
    }

    /// <summary>A guest who has asked to be deleted comes back, and does not want to stay after all.</summary>
    private static long ComeBackToBeDeleted(PlayedGame game)
    {
        var player = game.Player;
        game.Open();
        player.BecomePlayer("Juno");
        long juno = Game.DataManager.User.UserId;
        game.Arrange(static inside => (inside.Account.State, inside.Account.DeleteAt) = (User.STATE_DEL_REQ, inside.Call.NowMs + (3 * 24 * 3600 * 1000)));
        game.Kill();
        player.Tap("No");
        player.Until(static () => PlayedGame.Sees("Begin anew as another guest?"));
        return juno;
    }

    private static void BeginAsGuest(PlayedGame game, string name)
    {
        var player = game.Player;
        long before = Game.DataManager.User.UserId;
        ContentBase.OfScene<SettingContent>().Logout();
        player.Until(() => !Player.IsInTown && game.HasSignedOut(before));
        player.BecomePlayer(name);
        Link(player, FirstAccount);
    }

    private static void MeetAsGuest(PlayedGame game, string name, string other)
    {
        var player = game.Player;
        BeginAsGuest(game, name);
        player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.UserAccountConflict));
        player.Until(() => PlayedGame.Sees($"{name}(Lv. 2)") && PlayedGame.Sees(other));
    }

    private static void Keep(Player player, string? choice, string name)
    {
        if (choice != null) player.Tap(choice);
        player.Tap("_btnConfirm");
        player.Until(static () => !Player.IsInTown);
        player.Tap("Tap to begin");
        player.Tap("_facebook");
        player.Tap(FirstAccount);
        player.Until(static () => Player.IsInTown);
        Assert.Equal(name, Game.DataManager.User.User?.Nickname);
    }

    private static void Link(Player player, string account)
    {
        ContentBase.OfScene<SettingContent>().SnsConnect(SnsProvider.Facebook);
        player.Tap(account);
    }
}
