/*
 * Shows a pass mission as a goal with the points it brings. The data goes through the shared
 * Initialize of the base record, which works out score and goal, and adds points and a shortcut of
 * its own. UpdateView binds the base first, then hands the mission to ShowMission and fills in the
 * points.
 */
using System.Globalization;
using System.Numerics;
using QvApiModels.Event;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <summary>A mission that brings an event's pass forward.</summary>
public sealed class EventSeasonpassMissionListItem : EventMissionListItemBase
{
    [Bind] private Image _imgPoint;
    [Bind] private Text _txtPoint;

    /// <summary>Where on the screen its points are.</summary>
    public Vector2 PointPlace => _imgPoint.Transform.Position;

    /// <summary>
    /// Read from the bound data at each call, so it is null while the row holds no data of this
    /// kind.
    /// </summary>
    protected override string? ShortCut => (Data as EventListItemData)?.ShortCut;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not EventListItemData data) return;
        ShowMission(data, hasShortCut: data.IsShortCut);
        _imgPoint.Sprite = AtlasService.GetItemSmallIcon(data.IconName);
        _txtPoint.Value = data.Point.ToString(CultureInfo.InvariantCulture);
    }

    public sealed class EventListItemData : EventViewItemDataBase
    {
        public EventListItemData(int index, EventSeasonPassData row, EventMission? mission, bool isShortCut)
        {
            // The point icon travels as the base's IconName. Without a mission from the server the
            // goal is the table's QuestObjectValue and the score is 0.
            Initialize(
                index, row.Id, EventType.EventSeasonPass, row.QuestObject, row.QuestObjectId, row.QuestObjectValue, mission, row.RewardId, row.StrDesc, row.PointResourceName);
            (Point, ShortCut, IsShortCut) = (row.RewardPoint, row.QuestShortCut ?? "", isShortCut);
        }

        public int Point { get; }

        public string ShortCut { get; }

        /// <summary>Whether the way there is offered at all.</summary>
        public bool IsShortCut { get; }
    }
}
