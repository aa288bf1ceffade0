using System.Numerics;
using Game.Battle.Repeat;
using Game.Showings.Interface;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Tests.Ui;

public sealed class InterfaceTourTests : InterfaceTest
{
    private const int MostSteps = 10_000;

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

        string complaints = string.Join("\n", Errors.Concat(Warnings));
        Assert.True(complaints.Length == 0, complaints);
    }

    /// <summary>Whatever the language: nothing is cut off, lies over something else or touches an edge.</summary>
    [Fact]
    public void All_texts_have_the_room_they_need()
    {
        var faults = new List<string>();
        foreach (var language in Enum.GetValues<LocalizeType>())
        {
            Stage.GameObject.DestroyNow();
            InterfaceStage.Show(static _ => { }, language);
            foreach (var (id, open) in PopupExamples.All)
            {
                open(Popups);
                Step(60);
                faults.AddRange(TextFit.FindFaults().Select(fault => $"{id} {language}: {fault}"));
                Popups.CloseAll();
                Game.GamePopupManager.CloseAll();
                Stage.GetPageView()!.GameObject.DestroyChildren();
            }

            foreach (var (name, show) in PartExamples.All)
            {
                show(Game);
                Step(60);
                faults.AddRange(TextFit.FindFaults().Select(fault => $"{name} {language}: {fault}"));
                Game.TooltipManager.HideTooltip();
                Game.LoadingNotifyManager.Hide();
                Stage.GetPageView()!.GameObject.DestroyChildren();
            }
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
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
