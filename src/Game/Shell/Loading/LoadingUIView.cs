using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables.Client;

namespace Game.Shell.Loading;

/// <summary>A picture of where the way goes, with its tips.</summary>
public sealed class LoadingUIView : Component
{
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
    }
}
