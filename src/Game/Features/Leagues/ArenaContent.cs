using Game.Features.Decks;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine;

namespace Game.Features.Leagues;

/// <summary>What the screens of the arena share: one way at a time, and none that waits for ever.</summary>
public abstract class ArenaContent : ContentBase
{
    private const int GuideSections = 6;

    /// <summary>
    /// Goes a way on from the page that is shown. Until its end that page refuses the back key and every further way: a double tap opens one
    /// screen.
    /// </summary>
    public static async Task Go(Func<Task> way)
    {
        var page = PageManager.CurrentPage;
        if (page == null || page.IsWaitEscape) return;
        page.IsWaitEscape = true;
        try
        {
            await way();
        }
        catch (Exception fault)
        {
            Log.Error("A way in the arena", fault);
        }
        finally
        {
            if (page != null) page.IsWaitEscape = false;
        }
    }

    /// <summary>The rules of the battles of honour.</summary>
    public static void OnGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(
        LocalText.GetString("Top_Honor_League_Desc_Title_Main"),
        [.. Enumerable.Range(1, GuideSections).Select(static i => LocalText.GetString($"Top_Honor_League_Desc_Title_0{i}"))],
        [.. Enumerable.Range(1, GuideSections).Select(static i => LocalText.GetString($"Top_Honor_League_Desc_Body_0{i}"))]));

    /// <summary>To the choice of the troop for the game mode that is set. All of the arena share one.</summary>
    protected async Task<DeckSetupContent> OpenDeckSetup()
    {
        var troop = GameObject.GetOrAdd<DeckSetupContent>();
        troop.OnInitialize();
        await troop.OnStartContentAsync();
        return troop;
    }
}
