using Game.Ui.Popups;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Refills;

/// <summary>Asks whether to watch a clip for a present.</summary>
public sealed class AdSeePopup : Popup
{
    [Bind] private Button _btnCancel;
    [Bind] private Button _btnAdSee;

    protected override void OnStarted()
    {
        _btnCancel.Clicked += Close;
        _btnAdSee.Clicked += OnClick_AdSee;
    }

    private void OnClick_AdSee()
    {
        Close();
        DataManager.AdSee.ShowAd();
    }
}
