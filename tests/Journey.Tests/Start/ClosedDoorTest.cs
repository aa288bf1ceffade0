using System.Text.Json;
using System.Text.RegularExpressions;
using Game.Services.Network;
using Game.Shell;
using QvApiModels.Auth;
using QvEngine.Storage;
using Tests.Shared.Play;

namespace Journey.Tests.Start;

/// <summary>Whoever cannot come in reads why.</summary>
public sealed class ClosedDoorTest
{
    private const string Config = "/appconfig/appconfig.json", Notices = "/appconfig/maintenance.json", Login = "/auth/login";
    private const long Noon = 1_798_372_800_000, Hour = 3_600_000;

    public static TheoryData<string, string, string> Doors => new()
    {
        { Notices, JsonSerializer.Serialize(new[] { new { startDt = Noon, endDt = Noon + Hour, storeType = 0, messageType = 1, message = "The bridge is down." } }), "The bridge is down." },
        { Login, Envelope(new LoginResponse { Maintenance = new Maintenance { IsMaintenance = true, StartDt = Noon, EndDt = Noon + Hour, MessageType = MessageType.Service, Message = "Lamps." } }), "We are polishing the lamps." },
        { Login, Envelope(new LoginResponse { Ban = new Ban { IsBanned = true, ReasonType = BanReasonType.AbnormalPayment, StartDt = Noon } }), "This account is banned for good." },
        { Login, Envelope(new LoginResponse { Ban = new Ban { IsBanned = true } }), "Breach of the rules" },
        { Login, Envelope(new LoginResponse { User = new() { UserId = 7, State = "LOST" } }), "Something went wrong. (LOST)" },
        { Login, Envelope(new LoginResponse { User = new() { UserId = 7, State = "DEL_REQ", DelExpireAt = 4_000_000_000_000 } }), "Keep it and play on?" },
        { Login, """{"ResultCode":103,"Value":null,"ErrorMessage":"","TraceId":""}""", "Please update to the new version." },
        { Config, "{}", "The server cannot be reached." },
    };

    [Theory]
    [MemberData(nameof(Doors))]
    public void The_player_reads_why(string path, string answer, string text)
    {
        using var game = new PlayedGame();
        Preferences.SetInt("Qrx_Region", 5);
        game.Line.Answer = asked => asked == path ? answer : null;
        game.Open();
        game.Player.Tap("Tap to begin");
        if (path == Login) SignIn(game);
        game.Player.Until(() => PlayedGame.Sees(text));
    }

    [Fact]
    public void Whoever_lets_an_account_go_can_come_in_with_another_one()
    {
        using var game = new PlayedGame();
        string leaving = Envelope(new LoginResponse { User = new() { UserId = 7, State = "DEL_REQ", DelExpireAt = 4_000_000_000_000 } });
        game.Line.Answer = path => path == Login ? leaving : null;
        game.Open();
        game.Player.Tap("Tap to begin");
        SignIn(game);
        game.Player.Until(static () => PlayedGame.Sees("Keep it and play on?"));
        Assert.True(GameService.Instance.PlatformService.IsExistUserId);
        game.Player.Tap("No");
        game.Player.Until(static () => PlayedGame.Sees("Begin anew as another guest?"));
        game.Player.Tap("No");
        Assert.False(GameService.Instance.PlatformService.IsExistUserId);
    }

    [Fact]
    public void An_old_build_is_sent_to_its_store_and_a_damaged_save_is_told_of()
    {
        using var game = new PlayedGame();
        ServerLink.SaveNotice = "SYS_MSG_SAVE_RESTORED";
        File.WriteAllText(PlayerFiles.PathOf("achievements.json"), "{");
        game.Line.Change = static (_, text) => Regex.Replace(text, "\"VersionList\": *\\[", """$0 { "Update": "y", "Version": "1.10.0", "MinVersion": "1.10.0" },""");
        game.Open();
        game.Player.Tap("Tap to begin");
        game.Player.Until(static () => PlayedGame.Sees("Your saved game was damaged"));
        game.Player.Tap("OK");
        game.Player.Until(static () => PlayedGame.Sees("A file with your settings or accounts was damaged and has no copy"));
        game.Player.Tap("OK");
        game.Player.Until(static () => PlayedGame.Sees("Please update to the new version"));
    }

    [Fact]
    public void A_region_that_no_server_has_is_forgotten_and_keeps_nobody_out()
    {
        using var game = new PlayedGame();
        Preferences.SetInt("Qrx_Region", -1);
        game.Open();
        game.Player.Tap("Tap to begin");
        SignIn(game);
        game.Player.Until(static () => PlayedGame.Sees("For a hundred years"));
        Assert.Equal(5, Preferences.GetInt("Qrx_Region"));
    }

    [Fact]
    public void A_server_that_says_nothing_is_asked_again()
    {
        using var game = new PlayedGame();
        int asked = 0;
        game.Line.Decide = path => path == "/hero/list-with-costume" && asked++ == 0 ? Trouble.Silence : null;
        game.Open();
        game.Player.Tap("Tap to begin");
        SignIn(game);
        game.Player.Until(static () => GameService.Instance.NetworkHandler.Client != null);

        // On a busy machine other answers may take that long, too: then they are asked for again.
        game.Player.Until(() =>
        {
            GameService.Instance.NetworkHandler.Client!.Impl.Timeout = asked > 0 ? Patience.Long : TimeSpan.FromSeconds(2);
            game.Player.TapIfThere("Try Again");
            return PlayedGame.Sees("For a hundred years");
        });
        Assert.True(asked > 1);
    }

    private static void SignIn(PlayedGame game)
    {
        game.Player.Tap("Sign in: Guest");
        game.Player.Tap("Play as Guest");
    }

    private static string Envelope(LoginResponse login) => JsonSerializer.Serialize(new { ResultCode = 0, Value = login, ErrorMessage = "", TraceId = "" });
}
