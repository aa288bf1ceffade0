using Game.Data;
using Game.Settings;
using Game.Ui;
using Game.Ui.Popups;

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

    /// <summary>Back to how the blocks were painted. Nothing is kept yet.</summary>
    public void OnClickReset() => Choice = new SettingBlockData();

    public void OnClickSave() => DataManager.SettingBlockDataManager.SaveDatas(Choice);
}
