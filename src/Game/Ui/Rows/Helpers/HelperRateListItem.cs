/*
 * Shows a reward cell with its name and chance, taken from a record that pairs the reward's own
 * data with a rate.
 */
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Helpers;

/// <summary>A helper who can be drawn, and how likely that is.</summary>
public sealed class HelperRateListItem : ListItem<HelperRateListItem.HelperRateListItemData>
{
    [Bind] private RewardListItem _reward;
    [Bind] private Text _txtName;
    [Bind] private Text _txtRate;

    protected override void Show(HelperRateListItemData data)
    {
        RewardCells.Show(_reward, data.RewardListItemData);
        _txtName.Value = data.RewardListItemData.GetName();
        // The rate is passed on unscaled and counts in percent, so a chance of one in forty must
        // arrive as 2.5 and not as 0.025.
        _txtRate.Value = UIUtils.ToRateString(data.Rate);
    }

    /// <param name="rate">In percent.</param>
    public sealed class HelperRateListItemData(RewardListItem.RewardListItemData reward, float rate) : ListItemData
    {
        public RewardListItem.RewardListItemData RewardListItemData => reward;

        public float Rate => rate;
    }
}
