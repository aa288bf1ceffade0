/*
 * Shows the end of a hero's road from one part of the missions. Show decides between a hero's
 * figure and an ordinary reward cell, then sets the accept button and the mark from the state of
 * the reward. ShowHero loads the figure and places it by values from the table.
 */
using System.Globalization;
using System.Numerics;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Events.PartMissions;

/// <summary>What a hero's road leads to: somebody in person, or a thing.</summary>
public sealed class EventPartMissionHeroGrownLastItem : ContentViewBase
{
    [Bind] private RewardListItem _itemReward;
    [Bind] private GameObject _goHeroReward;
    [Bind] private SkeletonGraphic _heroReward;
    [Bind] private Text _txtReward;
    [Bind] private GameObject _btnAccept;
    [Bind] private GameObject _imgAfterAccept;

    public void Show(PartMissionPart part)
    {
        // May be null. The part is then treated as a thing with nothing in its cell, and the
        // button and the mark stay off.
        var reward = part.Reward?.RewardData;
        bool isHero = reward is { RewardType: RewardListItem.RewardType.Hero };
        _txtReward.Value = isHero ? reward!.GetName() : LocalText.GetString(part.Whole.StrDesc);
        RewardCells.Show(_itemReward, isHero ? null : reward);
        _goHeroReward.SetActive(isHero);
        if (isHero) ShowHero(reward!.MetaId, part.Whole.SubDataId);
        _btnAccept.SetActive(part.Reward is { CanReceive: true });
        _imgAfterAccept.SetActive(part.Reward is { IsComplete: true });
    }

    private void ShowHero(int heroId, int subDataId)
    {
        GameUtils.SetUnitSpine(_heroReward, heroId, ResourceType.Illust);
        // Without a row the figure keeps the place and size it had.
        if (MetaTableManager.EventPartMissionSubRepository.Get(subDataId) is not { } place) return;
        _heroReward.Transform.AnchoredPosition = new Vector2(Read(place.SpinePosX, 0), Read(place.SpinePosY, 0));
        _heroReward.Transform.Scale = new Vector2(Read(place.SpineScale, 1));
    }

    /// <summary>
    /// Empty or unreadable text gives the fallback, 0 for a position and 1 for the scale. The
    /// invariant culture reads "0.5" alike in every device language.
    /// </summary>
    private static float Read(string? number, float otherwise) => float.TryParse(number, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value : otherwise;
}
