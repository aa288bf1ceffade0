using System.Numerics;
using Game.Battle.Repeat;
using Game.Shell;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class InterfaceTourTests : InterfaceTest
{
    private const int MostSteps = 10_000;

    private static readonly List<(string Name, Action<GameService> Show)> All =
    [
        .. PageExamples.All.Select(static page => (page.Key.ToString(), page.Value)),
        .. PopupExamples.All.Select(static popup => (popup.Key.ToString(), (Action<GameService>)(game => Show(popup.Key, game.PopupManager)))),
        .. PartExamples.All.Select(static part => (part.Key, part.Value)),
    ];

    /// <summary>The platform's bridge notes every answer that comes unasked, such as the shop's prices: that is no fault.</summary>
    private string Complaints => string.Join('\n', Errors.Concat(Warnings.Where(static line => !line.StartsWith("Unregistered callback handler", StringComparison.Ordinal))));

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Popups_are_opened_used_and_closed_in_any_order_without_a_complaint(int seed)
    {
        var chance = new Random(seed);
        var ids = PopupExamples.All.Keys.ToArray();
        var opened = new HashSet<PopupId>();
        for (int step = 0; opened.Count < ids.Length || Top() != null; step++)
        {
            Assert.True(step < MostSteps, $"{Top()} does not close.");
            if (opened.Count < ids.Length && (Top() == null || chance.Next(3) == 0))
            {
                var id = ids[chance.Next(ids.Length)];
                PopupExamples.All[id](Popups);
                opened.Add(id);
            }
            else
            {
                Use(Top()!, chance);
            }

            Step(chance.Next(30));
        }

        Assert.True(Complaints.Length == 0, Complaints);
    }

    [Theory]
    [InlineData(PopupId.SettingLanguage)]
    [InlineData(PopupId.InventoryItemUse)]
    [InlineData(PopupId.ChargeDia)]
    [InlineData(PopupId.ShopBuyInfo)]
    public void The_close_key_closes_a_popup_each_time_it_is_opened(PopupId id)
    {
        for (int time = 0; time < 2; time++)
        {
            PopupExamples.All[id](Popups);
            Step(60);
            Assert.True(Popups.IsOpenPopup(id));
            Tap("_btnClose");
            Step(1);
            Assert.False(Popups.IsOpenPopup(id));
        }
    }

    /// <summary>Nobody pays for having pressed it once too often on the way through stories and rewards.</summary>
    [Fact]
    public void Enter_presses_no_key_that_shows_a_price()
    {
        var (faults, priced) = (new List<string>(), 0);
        foreach (var (name, show) in All)
        {
            show(Game);
            Step(5);
            var buttons = new List<Button>();
            foreach (var root in Scenes.Active.Roots) root.GetAllInChildren(buttons);
            var prices = buttons.FindAll(static button => button.Interactable && HasPrice(button));
            priced += prices.Count;
            faults.AddRange(prices.FindAll(static button => button.AnswersEnter).Select(button => $"{name}: {button.GameObject.Name}"));
            Leave(LocalizeType.ENG);
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
        Assert.True(priced > 50);

        // Money stands beside its amount.
        static bool HasPrice(Button button)
        {
            var images = new List<Image>();
            button.GameObject.GetAllInChildren(images);
            return images.Exists(static image => image.Sprite?.Name.StartsWith("itemicon_si_", StringComparison.Ordinal) == true
                && image.GameObject.Parent!.GetInChildren<Text>() is { } amount && amount != null && amount.Value.Any(char.IsDigit));
        }
    }

    /// <summary>Whatever the language: nothing is cut off, lies over something else or touches an edge.</summary>
    [Fact]
    public void All_texts_have_the_room_they_need()
    {
        var faults = new List<string>();
        foreach (var language in Enum.GetValues<LocalizeType>())
        {
            Begin(language);
            foreach (var (name, show) in All)
            {
                show(Game);
                Step(60);
                faults.AddRange(TextFit.FindFaults().Select(fault => $"{name} {language}: {fault}"));
                Leave(language);
            }
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    /// <summary>What still held a page would hold all its pictures and texts with it.</summary>
    [Fact]
    public void The_back_key_leads_out_of_every_page_without_a_complaint_and_nothing_keeps_them_when_their_scene_is_gone()
    {
        var pages = PageExamples.All.Select(static page => (page.Key, Visit(page.Value))).ToList();
        Begin(LocalizeType.ENG);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.Equal([], pages.Where(static page => page.Item2.IsAlive).Select(static page => page.Key));
        Assert.True(Complaints.Length == 0, Complaints);
    }

    [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
    private static WeakReference Visit(Action<GameService> open)
    {
        open(Game);
        Step(60);
        var opened = Game.PageManager.CurrentPage!;
        var keys = new List<Button>();
        opened.GameObject.GetAllInChildren(keys);
        Assert.Equal([], keys.Where(IsCovered).Select(key => $"{opened.GetId()}: {key.GameObject.Name}"));
        Press(Key.Back);
        Assert.True(!opened.IsOpened || opened.GetId() is PageId.LeagueMatching or PageId.FindWay, $"The back key does not lead out of {opened.GetId()}.");
        while (Game.PageManager.CurrentPage is { } page && page != null && page.IsOpened) page.Close();
        Leave(LocalizeType.ENG);
        return new WeakReference(opened);
    }

    /// <summary>Whether something that nobody sees and that is no key itself, such as an empty list, keeps a finger from its middle.</summary>
    private static bool IsCovered(Button key)
    {
        var middle = key.Transform.ToWorld(key.Transform.Rect.Center);
        var top = HitTest.Top(middle);
        if (top == null || top.Get<TouchArea>() == null || top.Get<Button>() != null || top.IsWithin(key.GameObject)) return false;
        var next = HitTest.Top(middle, top);
        return next != null && next.IsWithin(key.GameObject);
    }

    private static void Begin(LocalizeType language)
    {
        while (Scenes.Active.Roots.Length > 0) Scenes.Active.Roots[0].DestroyNow();
        OpenStage(language);
    }

    /// <summary>Clears the stage, or sets it up anew when something led into a battle.</summary>
    private static void Leave(LocalizeType language)
    {
        Popups.CloseAll();
        Game.GamePopupManager.CloseAll();
        Game.TooltipManager.HideTooltip();
        Game.LoadingNotifyManager.Hide();
        if (Game.SceneController.GetCurScene()?.GetSceneView()?.GetStoryView() is { } story && story != null) story.Hide();
        if (Game.SceneController.GetCurScene() is not InterfaceStage) Begin(language);
        else Stage.GetPageView()!.GameObject.DestroyChildren();
    }

    /// <summary>Some wait for their pictures, which other threads read.</summary>
    private static void Show(PopupId id, PopupManager popups)
    {
        var patience = System.Diagnostics.Stopwatch.StartNew();
        PopupExamples.All[id](popups);
        while (Top() == null)
        {
            Assert.True(patience.Elapsed < Patience.Long, $"{id} does not open.");
            Step(1);
        }
    }

    private static Popup? Top()
    {
        var system = Game.GamePopupManager.GetTopPopup();
        return system != null ? system : Popups.GetTopPopup();
    }

    private static void Use(Popup popup, Random chance)
    {
        // What features do needs the server, which is not here: their popups are only left.
        bool isFeature = popup.GetType().Namespace!.StartsWith("Game.Features", StringComparison.Ordinal);
        switch (chance.Next(6))
        {
            case 1 or >= 3 when isFeature:
                popup.Close();
                break;
            case 0:
                Press(Key.Back);
                break;
            case 1:
                Tap(new Vector2(0, 620));
                break;
            case 2:
                InputFeed.Wheel(Vector2.Zero, chance.Next(-2, 3));
                break;
            default:
                var buttons = new List<Button>();
                popup.GameObject.GetAllInChildren(buttons);
                var button = buttons[chance.Next(buttons.Count)];

                // Boxes are opened by the server, which is not here, and it sells energy.
                if (popup is CommonConsumableBoxPopup && button.AnswersEnter) break;
                if (popup is IngameRepeatBattleSettingPopup && button.GameObject.Name == "_btnUseItem") break;
                Tap(button.Transform.ToWorld(button.Transform.Rect.Center));
                break;
        }
    }
}
