using Game.Ui.Popups;
using QvCore.Logics;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Refills;

/// <summary>Asks whether to watch a clip for a present.</summary>
public sealed class AdSeePopup : Popup
{
    [Bind] private Image _imgGift;
    [Bind] private Button _btnCancel;
    [Bind] private Button _btnAdSee;

    protected override void OnStarted()
    {
        _imgGift.Sprite = AtlasService.GetItemXLargeIcon(MetaTableManager.ItemRepository.Get(Logics.Adverts.GiftId)?.IconResource);
        _btnCancel.Clicked += Close;
        _btnAdSee.Clicked += OnClick_AdSee;
    }

    private void OnClick_AdSee()
    {
        Close();
        DataManager.AdSee.ShowAd();
    }
}
