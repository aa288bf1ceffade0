/*
 * Opens the library's page and holds the handlers for leaving it and for its guide. These are
 * static, so the page and its background can attach them to buttons without having this content.
 */
using Game.Features.Fates;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;

namespace Game.Features.Library;

/// <summary>The library: its keeper, and the ways to the shelves.</summary>
public sealed class LibraryContent : ContentBase
{
    private const int Sections = 2;

    public override async Task OnStartContentAsync() => await PageManager.OpenPageAsync(PageId.Library, page => ((LibraryPage)page).OnInitialize(this));

    /// <summary>
    /// Needs a lobby scene to be there. The task is dropped, so the click does not wait for it.
    /// </summary>
    public static void OnSelectFate() => _ = SceneController.LobbyScene!.Enter(OfScene<FateContent>().OnStartContentAsync);

    public static void OnSelectStory() => _ = SceneController.LobbyScene!.Enter(OfScene<StoryReplayContent>().OnStartContentAsync);

    public static void OnGuidePopup() =>
        PopupManager.OpenGuidePopup(new GuidePopup.GuideData(LocalText.GetString("Library_Help_Desc_Title_Main"), Texts("Title"), Texts("Body")));

    /// <summary>
    /// Section numbers have two digits: "Title" and 1 give Library_Help_Desc_Title_01.
    /// </summary>
    private static string[] Texts(string part) => [.. Enumerable.Range(1, Sections).Select(section => LocalText.GetString($"Library_Help_Desc_{part}_{section:D2}"))];
}
