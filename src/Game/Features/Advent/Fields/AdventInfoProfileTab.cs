/*
 * Shows the leader's figure on its ground with a description, filled whenever the base class shows
 * this board.
 */
using Game.Data;
using Game.Services.Assets;
using Game.Services.Texts;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Advent.Fields;

/// <summary>Who the leader is.</summary>
public sealed class AdventInfoProfileTab : AdventInfoTabBase
{
    [Bind] private Image _imgGround;
    [Bind] private SkeletonGraphic _boss;
    [Bind] private Text _txtDesc;

    protected override void UpdateView(AdventFieldBossInfoContent.InfoData data)
    {
        // The ground comes from the current parade's row, not from the data handed in, and may be
        // null.
        _imgGround.Sprite = SpriteService.GetAdventBg(DataManager.Advent.CurrentAdventData?.FieldBossBgImage);
        GameUtils.SetMonsterSpine(_boss, data.BossData.MonsterId);
        // The position is applied to the figure just set, so it comes second.
        AdventDataManager.SetSpinePosition(_boss, data.BossData.StageInfoSpinePositionId);
        _txtDesc.Value = LocalText.GetString(data.BossData.StrStageInfoDesc);
    }
}
