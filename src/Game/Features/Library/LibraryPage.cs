/*
 * Plays the library's music on opening and connects the buttons for going back and for the guide.
 * The keeper and the ways to the shelves are handled by LibraryBg, not here.
 */
using Game.Services.Sounds;
using Game.Ui.Pages;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Library;

/// <summary>The library from the inside.</summary>
public sealed class LibraryPage : Page
{
    [Bind] private Button _btnBack;
    [Bind] private Button _btnGuide;

    public override PageId GetId() => PageId.Library;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_Library");
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnGuide.Clicked += LibraryContent.OnGuidePopup;
    }
}
