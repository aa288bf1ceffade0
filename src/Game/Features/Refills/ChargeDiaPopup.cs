using Game.Services.Texts;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Refills;

/// <summary>How often diamonds were bought. Testers open it; no place of the game does.</summary>
public sealed class ChargeDiaPopup : Popup, IPopupFor<int>
{
    [Bind] private Text _txtCount;

    public Task ShowAsync(int what)
    {
        _txtCount.Value = LocalText.GetStringFormat("BuyDiaTest_TotalCount", what);
        return Task.CompletedTask;
    }
}
