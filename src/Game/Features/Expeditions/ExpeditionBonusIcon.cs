using Game.Services.Sounds;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Expeditions;

/// <summary>Something that an errand likes in its party, with a check once somebody is like that.</summary>
public sealed class ExpeditionBonusIcon : ContentViewBase
{
    [Bind] private GameObject _goOn;
    [Bind] private Image _imgIcon;
    [Bind] private Image _imgAttribute;
    [Bind] private GameObject _goCheck;

    public void UpdateView(ExpeditionBonusConditionData condition)
    {
        _imgIcon.Sprite = AtlasService.GetExpedition(condition.IconResource);
        SetAttributeImage(condition.BonusConditionType);
        UpdateCheck(false, false);
    }

    public void UpdateCheck(bool isMet, bool hasSound)
    {
        if (isMet && hasSound && !_goCheck.ActiveSelf) SoundManager.PlayUISound(SoundManager.Btn.Bell);
        _goCheck.SetActive(isMet);
        _goOn.SetActive(isMet);
    }

    /// <summary>The sign of a colour, for players who asked to tell colours by signs.</summary>
    private void SetAttributeImage(BonusConditionType condition)
    {
        bool isShown = condition is >= BonusConditionType.Red and <= BonusConditionType.Purple && DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol;
        _imgAttribute.GameObject.SetActive(isShown);
        if (isShown) _imgAttribute.Sprite = AtlasService.GetEnemyAttributeIcon(UIUtils.ToEnum<ColorType>(condition.ToString()));
    }
}
