using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Heroes;

/// <summary>Asks once more before a hero starts afresh.</summary>
public sealed class InitializationHeroConfirmPopup : Popup<InitializationHeroContent>
{
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtDesc;
    [Bind] private Text _txtPassives;
    [Bind] private UICurrency _uiCurrency;
    [Bind] private InitializationHeroInfoBoard _board;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        string type = InitializationHeroContent.TextName(_content.Type);
        _txtTitle.Value = LocalText.GetString($"HeroReset_{type}_Title");
        _txtDesc.Value = LocalText.GetStringFormat($"HeroReset_{type}_Popup_Desc", LocalText.GetString(_content.Selected!.Unit.StrName));
        _txtPassives.GameObject.SetActive(_content.StopsPassive);
        _uiCurrency.SetData(_content.CostId, RewardType.Currency);
        _board.UpdateView(_content);
        _board.SetKeys(Close, () =>
        {
            Close();
            _content.RequestHeroReset();
        });
    }
}
