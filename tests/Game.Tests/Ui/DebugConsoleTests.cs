using System.Numerics;
using System.Text.Json;
using Game.Shell;
using Game.Shell.Debugging;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Storage;
using QvEngine.Widgets;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class DebugConsoleTests : PackageTest
{
    private readonly InterfaceStage _stage;
    private readonly DebugManager _console;

    public DebugConsoleTests()
    {
        PlayerFiles.Use(null);
        _stage = InterfaceStage.Create();
        _stage.OnInitialize();
        GameService.Instance.ToastManager.OnInitialize(_stage);
        // The platform says that it has begun.
        Step(2);
        _console = GameService.Instance.DebugManager;
        _console.OnInitialize(_stage);
    }

    private DebugView View => _stage.GetDebugView()!;

    [Fact]
    public void It_keeps_what_led_to_the_first_error()
    {
        for (int i = 0; i <= DebugManager.MaxLogCnt; i++) Log.Info($"{i}");
        Assert.Equal((DebugManager.MaxLogCnt, "1"), (_console.Read(QVDebugType.Log).Length, _console.Read(QVDebugType.Log)[0].String));
        Assert.Equal((DebugManager.MaxLogCnt + 1, "0"), (_console.Read(QVDebugType.Total).Length, _console.Read(QVDebugType.Total)[0].String));

        Log.Warning("mind this");
        Log.Error("first\nat home");
        Log.Error("second");
        Log.Info("later");
        Assert.Equal([new DebugData(QVDebugType.Error, "first", "at home")], _console.Read(QVDebugType.Error));
        Assert.Equal("first", _console.Read(QVDebugType.Total)[^1].String);

        _console.OnSceneChange(_stage);
        Assert.Equal((0, 0, 1), (_console.Read(QVDebugType.Log).Length, _console.Read(QVDebugType.Warning).Length, _console.Read(QVDebugType.Error).Length));
        Assert.NotEmpty(_console.Read(QVDebugType.Total));
    }

    [Fact]
    public void A_restart_begins_anew_and_hears_each_line_once()
    {
        Log.Error("before");
        _console.OnInitialize(_stage);
        _console.OnInitialize(_stage);
        Log.Info("after");
        _console.AddException(new InvalidDataException("caught"));
        Assert.Equal(["after", "caught"], _console.Read(QVDebugType.Total).Select(line => line.String));
    }

    [Theory]
    [InlineData("dev", 701, true)]
    [InlineData("dev", 699, false)]
    [InlineData("home", 701, false)]
    public void A_long_swipe_opens_it_on_developers_servers(string server, float way, bool opens)
    {
        string document = File.ReadAllText(Path.Combine(ContentPackage.Folder, "Host/appconfig/appconfig.json"));
        GameService.Instance.CDNConfig.Read(document.Replace("{host}", "host:80", StringComparison.Ordinal).Replace("\"home\"", $"\"{server}\"", StringComparison.Ordinal));
        Finger.Drag(new Vector2(355, 0), new Vector2(355 - way, 0), 0.2f);
        Step(2);
        Assert.Equal(opens, View.IsOpen);

        // A switch that is on means something only there.
        Assert.False(_console.IsOnCheatDmgMax || _console.IsOnCheatDmgMin || _console.IsOnCheatDodge);
        var switches = new List<Toggle>();
        View.GameObject.GetAllInChildren(switches);
        switches[^1].IsOn = true;
        Assert.Equal(server == "dev", _console.IsOnCheatDodge);
    }

    [Fact]
    public void The_open_console_shows_news_in_any_tab_and_where_a_message_came_from()
    {
        Log.Info("old");
        View.SetActive(true);
        Assert.Equal(["old"], Rows());
        for (int i = 0; i < DebugManager.MaxLogCnt; i++) Log.Warning($"{i}\nplace {i}");
        Step(2);
        Assert.Equal((DebugManager.MaxLogCnt, "0", "49"), (Rows().Count, Rows()[0], Rows()[^1]));

        Buttons()[^1].Click();
        Assert.Contains("place 49", Texts());

        View.GameObject.GetInChildren<ToggleGroup>()!.Selected = (int)QVDebugType.Log;
        Assert.Equal(["old"], Rows());
        Assert.DoesNotContain("place 49", Texts());
    }

    [Fact]
    public void All_messages_go_into_a_file()
    {
        Log.Info("one");
        Log.Warning("two\nthere");
        _console.ExtractLog();
        using var file = JsonDocument.Parse(File.ReadAllText(PlayerFiles.PathOf("qvlog.json")));
        Assert.Equal(["0 one ", "1 two there"], file.RootElement.EnumerateArray()
            .Select(line => $"{line.GetProperty("Type")} {line.GetProperty("String")} {line.GetProperty("StackTrace")}"));
        Assert.Contains($"log path : {PlayerFiles.PathOf("qvlog.json")}", Texts(_stage.GameObject));
    }

    private static List<string> Texts(GameObject within)
    {
        var texts = new List<Text>();
        within.GetAllInChildren(texts);
        return texts.ConvertAll(text => text.Value);
    }

    private List<string> Texts() => Texts(View.GameObject);

    private List<Button> Buttons()
    {
        var rows = new List<UILogMsg>();
        View.GameObject.GetAllInChildren(rows);
        return [.. rows.Where(row => row.GameObject.ActiveInHierarchy).Select(row => row.GameObject.Get<Button>()!)];
    }

    private List<string> Rows() => Buttons().ConvertAll(row => Texts(row.GameObject)[0]);
}
