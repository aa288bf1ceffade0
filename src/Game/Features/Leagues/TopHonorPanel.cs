using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Widgets;
using QvApiModels.League.TopHonor;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>The way to the top honours. What it says changes with the season: apply, fight, vote, or see who is left.</summary>
public sealed class TopHonorPanel : ContentViewBase
{
    [Bind] private Text _txtState;
    [Bind] private Text _txt;
    [Bind] private GameObject _goPoint;
    [Bind] private Text _txtPoint;
    [Bind] private GameObject _goCount;
    [Bind] private Image _imgIcon;
    [Bind] private Text _txtCount;
    [Bind] private Countdown _time;

    private LeagueSelectContent.TopHonor? _honour;

    /// <summary>How long it stays so.</summary>
    public Countdown Time => _time;

    public void UpdateView(LeagueSelectContent.TopHonor honour)
    {
        _honour = honour;
        _txtState.Value = honour.StrTitle;
        _txt.Value = honour.StrText;
        _goPoint.SetActive(honour.IsBattle);
        _goCount.SetActive(honour.IsBattle);
        if (!honour.IsBattle) return;
        _imgIcon.Sprite = honour.TopHonorState == TopHonorState.League
            ? AtlasService.GetCurrencySmallIcon(honour.ApCurrencyId)
            : AtlasService.GetCommon("common_i_battletype_tophonor");
        ShowCount();
        _txtPoint.Value = LocalText.GetStringFormat("Top_Honor_Point", honour.Point);
    }

    protected override void OnShown() => DataManager.Ap.ApCountChanged += ShowCount;

    protected override void OnHidden()
    {
        // At the end of the game the counter may be gone already.
        if (DataManager.Ap != null) DataManager.Ap.ApCountChanged -= ShowCount;
    }

    /// <summary>New keys come each day, also while the player looks.</summary>
    private void ShowCount()
    {
        if (_honour is { IsBattle: true }) _txtCount.Value = DataManager.Ap.GetApItem(_honour.ApCurrencyId)?.GetApCountString() ?? _honour.CountText;
    }
}
