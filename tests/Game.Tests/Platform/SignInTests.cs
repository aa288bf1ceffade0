using Game.Platform;
using Game.Platform.Bridge;
using Game.Services.Network;
using QvApiModels.Auth;
using QvEngine.Input;
using QvEngine.Storage;
using static Game.Platform.PlatformService;

namespace Game.Tests.Platform;

public sealed class SignInTests : PlatformRig
{
    private ResLoginByFirebaseAuth? _member;
    private string _failure = "";

    [Fact]
    public void A_guest_stays_the_same_until_they_sign_out()
    {
        var first = SignIn(SnsProvider.Guest);
        Assert.True(Platform.GuestLogin);
        ZLPlugController.Facade = null;
        Assert.Equal(first, SignInAgain());
        Assert.Equal(first, SignIn(SnsProvider.Guest));

        Host.SaysYes = true;
        Platform.UserId = "5";
        Platform.SetAgree(true, true, true);
        Platform.Logout();
        Pass();
        Assert.Equal((1, false, false), (Host.Restarts, Platform.IsExistUserId, Platform.IsAgreePolicy()));
        Assert.Null(SignInAgain());
        Assert.Equal("17011", _failure);
        Assert.NotEqual(first, SignIn(SnsProvider.Guest));
    }

    [Fact]
    public void An_account_leads_to_its_member_and_to_no_other()
    {
        var guest = SignIn(SnsProvider.Guest);
        Link("FB", "Platform_Accounts_New");
        Assert.Equal((guest, false, true), (SignInAgain(), Platform.GuestLogin, Platform.IsSnsLogin(SnsProvider.Facebook)));
        Assert.False(Platform.CheckUnlickSnsLogin());
        Link("PLAYGAME", "Platform_Accounts_New");
        Assert.True(Platform.CheckUnlickSnsLogin());
        Assert.Equal([SnsProvider.GooglePlayGame, SnsProvider.Facebook], Platform.ConnectedSnsProvider());
        Platform.UnLinkSNSWithFirebaseAuth_Android("PLAYGAME", null, null);
        Pass();
        Assert.Equal([SnsProvider.Facebook], Platform.ConnectedSnsProvider());

        Platform.LogoutSns();
        Pass();
        Assert.NotEqual(guest, SignIn(SnsProvider.Guest));
        var conflict = Link("FB", "SetUp_User_Account_Facebook 1");
        Assert.Equal(("17025", MemberKey.NumberOf(MemberKey.Of(guest!.Value.Token)).ToString()), (conflict!.value.result_code, conflict.value.conflict_list[0].member_id));
        Platform.LogoutSns();
        Pass();
        Assert.Equal(guest, SignIn(SnsProvider.Facebook, "SetUp_User_Account_Facebook 1"));
    }

    [Theory]
    [InlineData("Platform_Guest_Keep", true)]
    [InlineData("SetUp_User_Account_Facebook 1", false)]
    public void A_guest_takes_a_new_account_and_is_given_up_for_another_player_only_by_choice(string choice, bool staysGuest)
    {
        var other = SignIn(SnsProvider.Facebook, "Platform_Accounts_New");
        Platform.LogoutSns();
        Pass();
        var guest = SignIn(SnsProvider.Guest);
        Assert.Null(SignIn(SnsProvider.Facebook, "SetUp_User_Account_Facebook 1"));

        // A second tap at the same place gives nobody up.
        Tap("SetUp_User_Account_Facebook 1");
        Assert.True(Platform.GuestLogin);
        Pass(75);
        Tap(choice);
        Assert.Equal((staysGuest ? guest : other, staysGuest), (Answer(), Platform.GuestLogin));
        if (staysGuest) Assert.Equal(guest, SignIn(SnsProvider.Facebook, "Platform_Accounts_New"));
    }

    [Fact]
    public void A_guest_who_made_room_is_nobody_elses_and_comes_back_as_guest()
    {
        var guest = SignIn(SnsProvider.Guest);
        Platform.MakeRoom();
        var other = SignIn(SnsProvider.Facebook, "Platform_Accounts_New");
        Assert.NotEqual(guest, other);
        Platform.MakeRoom();
        Assert.Equal(other, SignIn(SnsProvider.Facebook, "SetUp_User_Account_Facebook 1"));
        Platform.LogoutSns();
        Pass();
        Assert.Equal(guest, SignIn(SnsProvider.Guest));
        Platform.LogoutSns();
        Pass();
        Assert.NotEqual(guest, SignIn(SnsProvider.Guest));
    }

    [Fact]
    public void Every_named_server_learns_a_token_that_opens_no_other()
    {
        var home = SignIn(SnsProvider.Guest)!.Value;
        string[] servers = ["http://127.0.0.1:5000", "http://127.0.0.1:5001", "https://games.test"];
        string[] tokens = [.. servers.Select(TokenAt)];
        Assert.Distinct([home.Token, .. tokens]);
        Assert.Equal(tokens, servers.Select(TokenAt));

        // The player's own save, served by a program of its own.
        using (PlayerFiles.Hold(ServerLink.HoldOf(new Uri(servers[0])))) Assert.Equal([home.Token, .. tokens[1..]], servers.Select(TokenAt));
        Assert.Equal(tokens[0], TokenAt(servers[0]));
        ServerLink.Named = null;
        Assert.Equal(home, SignInAgain());

        string TokenAt(string server)
        {
            ServerLink.Named = new Uri(server);
            return SignInAgain()!.Value.Token;
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_gives_up_their_player_on_one_server_keeps_those_on_others(bool leavesPlatform)
    {
        var friend = new Uri("http://127.0.0.1:5000");
        var home = SignIn(SnsProvider.Guest);
        Platform.UserId = "5";

        ServerLink.Named = friend;
        var visitor = SignInAgain();
        Assert.Equal((home!.Value.Id, "5"), (visitor!.Value.Id, Platform.UserId));
        GiveUp();
        var newcomer = SignIn(SnsProvider.Guest);
        Platform.UserId = "6";
        Assert.NotEqual(visitor, newcomer);

        ServerLink.Named = null;
        Assert.Equal((home, "5"), (SignInAgain(), Platform.UserId));
        GiveUp();

        ServerLink.Named = friend;
        Assert.Equal((newcomer, "6"), (SignInAgain(), Platform.UserId));

        void GiveUp()
        {
            if (leavesPlatform) ZLPlugController.Instance.LeaveMember(0, new ZLEventHandler(static _ => { }, static _ => { }));
            else Platform.LogoutSns();
            Pass();
            Assert.Null(SignInAgain());
        }
    }

    [Fact]
    public void The_visit_of_the_day_is_each_players_own()
    {
        Platform.UserId = "5";
        Platform.SendLoginDate = "1000";
        Platform.UserId = "6";
        Assert.Equal("", Platform.SendLoginDate);
        Platform.UserId = "5";
        Assert.Equal("1000", Platform.SendLoginDate);
    }

    [Fact]
    public void The_back_key_is_no_choice_and_reaches_nobody_else()
    {
        connectingSnsProvider = SnsProvider.Facebook;
        Platform.LoginByFirebaseAuth_Android(null, failure => _failure = failure.result_msg);
        using var block = TouchBlock.Begin("signing in");
        Pass();
        InputFeed.KeyDown(Key.Back);
        Pass(1);
        Assert.False(InputState.BackPressed);
        Pass();
        Assert.Equal("USER_CANCEL", _failure);
        Assert.True(TouchDispatcher.ForeignWindow == null);
    }

    [Fact]
    public void Alarms_go_with_the_player_but_stay_with_a_guest_who_does_not_sign_out_after_all()
    {
        SignIn(SnsProvider.Guest);
        Platform.RegisterAlarm(AlarmId.ALARM_CAMPAIGN_MAX_AP, 100_000, "{}");
        Platform.Logout();
        Assert.Contains("\"Id\": 1001", File.ReadAllText(PlayerFiles.PathOf("platform.json")));

        Platform.LogoutSns();
        Pass();
        Assert.DoesNotContain("\"Id\": 1001", File.ReadAllText(PlayerFiles.PathOf("platform.json")));
    }

    [Fact]
    public void Tokens_are_for_the_player_alone()
    {
        SignIn(SnsProvider.Guest);
        Assert.DoesNotContain(_member!.AccessToken, Written);
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(PlayerFiles.PathOf("platform.json")));
    }

    [Theory]
    [InlineData("APPLE", "LOGOUT", "REVOKE", 1)]
    [InlineData("APPLE", "LOGIN", "SIGNING", 0)]
    [InlineData("FB", "LOGOUT", "REVOKE", 0)]
    public void Rights_that_were_taken_back_sign_the_player_out(string provider, string action, string status, int restarts)
    {
        SignIn(SnsProvider.Guest);
        Link(provider, "Platform_Accounts_New");
        Platform.UserId = "5";
        ZLPlugController.Instance.OnEvent($$$$"""main|onCredentialStatus|{"value":{"ACTION":"{{{{action}}}}","SNS_STATUS":{"APPLE":"{{{{status}}}}"}}}""");
        Pass();
        Assert.Equal(restarts, Host.Restarts);
    }

    private (int Id, string Token)? SignIn(SnsProvider provider, string? account = null)
    {
        _member = null;
        connectingSnsProvider = provider;
        Platform.LoginByFirebaseAuth_Android(member => _member = member, failure => _failure = failure.result_code);
        if (account != null) Tap(account);
        return Answer();
    }

    private (int Id, string Token)? SignInAgain()
    {
        _member = null;
        Platform.AutoLoginWithFirebaseAuth_Android(member => _member = member, failure => _failure = failure.result_code);
        return Answer();
    }

    private (int Id, string Token)? Answer()
    {
        Pass();
        return _member == null ? null : (_member.MemberId, _member.AccessToken);
    }

    private LinkSNSWithFirebaseAuthFailCallback_Android? Link(string provider, string account)
    {
        LinkSNSWithFirebaseAuthFailCallback_Android? failure = null;
        Platform.LinkSNSWithFirebaseAuth_Android(provider, null, answer => failure = answer);
        Tap(account);
        return failure;
    }
}
