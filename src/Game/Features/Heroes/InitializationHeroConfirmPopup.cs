using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Heroes;

/// <summary>Asks once more before a hero starts afresh.</summary>
public sealed class InitializationHeroConfirmPopup : Popup
{
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtDesc;
    [Bind] private UICurrency _uiCurrency;
    [Bind] private InitializationHeroInfoBoard _board;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        var resets = (InitializationHeroContent)content;
        string type = InitializationHeroContent.TextName(resets.Type);
        _txtTitle.Value = LocalText.GetString($"HeroReset_{type}_Title");
        _txtDesc.Value = LocalText.GetStringFormat($"HeroReset_{type}_Popup_Desc", LocalText.GetString(resets.Selected!.Unit.StrName));
        _uiCurrency.SetData(resets.CostId, RewardType.Currency);
        _board.UpdateView(resets);
        _board.SetKeys(Close, () =>
        {
            Close();
            resets.RequestHeroReset();
        });
    }
}
