using Game.Services.Texts;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables.Client;

namespace Game.Shell.Loading;

/// <summary>A picture of where the way goes, with its tips. Where the way is short, nobody could read them, and none is seen.</summary>
public sealed class LoadingUIView : Component
{
    private const float ShortSeconds = 1;
    private const float FadeSeconds = 0.25f;

    [Bind] private CanvasGroup _tips;
    [Bind] private Text _txtTip;
    [Bind] private Text[] _txtTipStrs = [];
    [Bind] private GameObject? _txtLoading;

    public void SetData(LoadingSceneData loadingSceneData, bool isShowLoadingText)
    {
        _txtTip.Value = LocalText.GetString(loadingSceneData.TipTextString);
        for (int i = 0; i < _txtTipStrs.Length; i++)
        {
            // A row may have fewer tips than its picture has room for.
            string? key = i < loadingSceneData.TextString.Length ? loadingSceneData.TextString[i] : null;
            _txtTipStrs[i].GameObject.SetActive(!string.IsNullOrEmpty(key));
            _txtTipStrs[i].Value = LocalText.GetString(key);
        }

        if (_txtLoading != null) _txtLoading.SetActive(isShowLoadingText);
        _tips.Alpha = 0;
        _ = _tips.FadeTo(1, FadeSeconds).SetDelay(ShortSeconds).SetRealTime();
    }
}
