using Game.Services.Texts;
using Game.Ui.Popups;
using QvCore.Models;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Tavern;

/// <summary>The chances of a call, by the odds from which the server draws.</summary>
public abstract class TavernRateNoticePopup : InfoPopup
{
    [Bind] private Text? _txtCertain;

    /// <summary>Tells with which call the rarest comes at the latest, where chance alone does not decide.</summary>
    protected void ShowCertain<TPrize>(DrawOdds<TPrize> odds)
    {
        if (_txtCertain == null) return;
        int call = odds.Pools.Max(static pool => pool.CertainAt);
        _txtCertain.GameObject.SetActive(call > 0);
        if (call > 0) _txtCertain.Value = LocalText.GetStringFormat("Tavern_RateNotice_Certain", call);
    }
}
