using Game.Shell;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>A key that opens a guide with pictures. Where there is no guide, there is no key.</summary>
public sealed class ImageGuideOpenButton : Component
{
    [Bind] private Button _btn;
    [Bind] private string _imageGuideAssetName = "";

    /// <summary>Nothing opens when there is no guide of this name.</summary>
    public static void OpenImageGuidePopup(string imageGuideAssetName)
    {
        if (CommonImageGuidePopup.Find(imageGuideAssetName) is not { } guide) return;
        GameService.Instance.PopupManager.OpenPopup(PopupId.CommonImageGuide, popup => ((CommonImageGuidePopup)popup).ShowImageGuide(guide));
    }

    public void SetImageGuide(string imageGuideAssetName)
    {
        _imageGuideAssetName = imageGuideAssetName;
        GameObject.SetActive(imageGuideAssetName.Length > 0);
    }

    protected override void OnStarted()
    {
        _btn.Clicked += () => OpenImageGuidePopup(_imageGuideAssetName);
        SetImageGuide(_imageGuideAssetName);
    }
}
