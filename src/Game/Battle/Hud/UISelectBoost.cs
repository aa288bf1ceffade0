using Game.Services.Texts;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>Says what a boost does, and leaves in the light whom it can help or hurt.</summary>
public sealed class UISelectBoost : ContentViewBase
{
    [Bind] private Image _imgBoostIcon;
    [Bind] private Text _txtBoostName;
    [Bind] private Text _txtBoostDesc;
    [Bind] private Text _txtNoTargetOrAllTarget;
    [Bind] private GameObject _dimmFull;
    [Bind] private GameObject _dimmFieldTarget;
    [Bind] private GameObject _transArrowFieldTarget;
    [Bind] private GameObject _dimmCardTarget;
    [Bind] private GameObject _transArrowCardTarget;

    private enum Side
    {
        None,
        Field,
        Card,
    }

    /// <param name="targetCnt">How many units can be chosen.</param>
    public void Set(int boostId, FunctionTarget target, int targetCnt)
    {
        var boost = MetaTableManager.BoostCustomRepository.Get(boostId);
        var item = MetaTableManager.ItemRepository.Get(boost.Data.ItemId);
        _imgBoostIcon.Sprite = AtlasService.GetItemLargeIcon(item?.IconResource);
        _txtBoostName.Value = LocalText.GetString(item?.StrName);
        _txtBoostDesc.Value = UIUtils.GetPassiveString(item?.StrDesc, boost.Functions);

        bool hasTarget = targetCnt > 0;
        var side = hasTarget ? SideOf(target) : Side.None;
        string? hint = !hasTarget ? "Boost_Use_Guide_No_Available_Target" : target == FunctionTarget.All ? "Boost_Use_Guide_Select_Target" : null;
        _txtNoTargetOrAllTarget.GameObject.SetActive(hint is not null);
        if (hint is not null) _txtNoTargetOrAllTarget.Value = LocalText.GetString(hint);
        _dimmFull.SetActive(!hasTarget);
        _dimmFieldTarget.SetActive(side == Side.Field);
        _transArrowFieldTarget.SetActive(side == Side.Field);
        _dimmCardTarget.SetActive(side == Side.Card);
        _transArrowCardTarget.SetActive(side == Side.Card);
    }

    private static Side SideOf(FunctionTarget target) => target switch
    {
        FunctionTarget.OwnSelf or FunctionTarget.OwnAll or FunctionTarget.OwnSelected or FunctionTarget.OwnSelectedDead or FunctionTarget.OwnSelectedLR
            or FunctionTarget.OwnAllDead or FunctionTarget.OwnRandom => Side.Card,
        FunctionTarget.EnemySelected or FunctionTarget.EnemyAll or FunctionTarget.EnemyRandom or FunctionTarget.EnemySelectedLR
            or FunctionTarget.EnemyAllDead => Side.Field,
        _ => Side.None,
    };

    [Bind] private void OnClose() => Shell.GameService.Instance.EventManager.FireEvent(HudEvents.CloseSelectBoost);
}
