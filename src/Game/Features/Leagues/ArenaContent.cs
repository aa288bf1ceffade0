using Game.Features.Decks;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Platform;

namespace Game.Features.Leagues;

/// <summary>What the screens of the arena share: one way at a time, and none that waits for ever.</summary>
public abstract class ArenaContent : ContentBase
{
    private const int GuideSections = 6;

    /// <summary>Goes a way on from the page that is shown.</summary>
    public static async Task Go(Func<Task> way)
    {
        var page = PageManager.CurrentPage;
        if (page != null) await page.Hold(way);
    }

    /// <summary>The rules of the battles of honour.</summary>
    public static void OnGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(
        LocalText.GetString("Top_Honor_League_Desc_Title_Main"),
        [.. Enumerable.Range(1, GuideSections).Select(static i => LocalText.GetString($"Top_Honor_League_Desc_Title_0{i}"))],
        [.. Enumerable.Range(1, GuideSections).Select(static i => LocalText.GetString($"Top_Honor_League_Desc_Body_0{i}"))]));

    /// <summary>To the choice of the troop for the game mode that is set. All of the arena share one.</summary>
    protected static async Task<DeckSetupContent> OpenDeckSetup()
    {
        // The list that led here has just closed, and the page below would flash up.
        using var picture = PictureHold.Begin();
        var troop = OfScene<DeckSetupContent>();
        await troop.OnStartContentAsync();
        return troop;
    }
}
