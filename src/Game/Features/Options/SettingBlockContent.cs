using Game.Data;
using Game.Settings;
using Game.Ui;
using Game.Ui.Popups;
using QvCore.Puzzle.Common;

namespace Game.Features.Options;

/// <summary>How blocks look, which helps players who see some colours alike.</summary>
public sealed class SettingBlockContent : ContentBase
{
    /// <summary>What the player tries out.</summary>
    public SettingBlockData Choice { get; private set; } = new();

    public override void OnStartContent()
    {
        Choice = SettingBlockDataManager.GetSavedData();
        PopupManager.OpenPopup(PopupId.SettingBlock, popup => ((SettingBlockPopup)popup).OnInitialize(this));
    }

    /// <param name="block">The colour.</param>
    /// <param name="ratio">0 for the darkest, 1 for as it is painted.</param>
    public void SetRatio(BlockType block, float ratio)
    {
        if (ratio is not (>= 0 and <= 1)) throw new ArgumentOutOfRangeException(nameof(ratio), ratio, "Wrong Value");
        Choice.SetRatio(block, ratio);
    }

    /// <summary>Back to how the blocks were painted. Nothing is kept yet.</summary>
    public void OnClickReset() => Choice = new SettingBlockData();

    public void OnClickSave() => DataManager.SettingBlockDataManager.SaveDatas(Choice);
}
