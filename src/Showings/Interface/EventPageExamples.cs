/*
 * Opens event pages at a chosen point of progress. Open and OpenPartner first refill the event
 * manager through ExamplePlayer.FillEvents, then replace the missions of one event with those from
 * MissionsOf, and at last open the event content by that event's id. ShowAlone skips the manager
 * and builds a page straight from a row. The number called done drives it all: it counts missions
 * already taken, or is the amount that trade deeds divide among themselves.
 */
using Game.Data;
using Game.Features.Events;
using Game.Features.Events.Trades;
using Game.Shell;
using Game.Ui;
using QvApiModels.Event;
using QvEngine.Layouts;
using QvEngine.Storage;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Showings.Interface;

/// <summary>Pages of events that come in parts or trade, at several places on their way.</summary>
internal static class EventPageExamples
{
    /// <summary>
    /// Mission group of the partner, used both for the hand-made start row and for the missions in
    /// OpenPartner; the two must agree to show the same event.
    /// </summary>
    private const int Partner = 121;
    /// <summary>
    /// Passed as done to finish an event: missions at places 0 to 98 count as taken, so a group
    /// with 99 or more would not be finished.
    /// </summary>
    private const int Everything = 99;

    /// <summary>
    /// Trades already made, by product id and count. The shop entry spreads them into a new
    /// collection, but the product objects themselves are shared between openings.
    /// </summary>
    private static readonly EventTradeShopProduct[] Sold = [new() { MetaId = 2103, Count = 6 }, new() { MetaId = 2102, Count = 1 }];

    /// <summary>
    /// The two Over entries pass 1 as the mission end, a millisecond after the Unix epoch and so
    /// long past, while the event itself still runs.
    /// </summary>
    public static IReadOnlyDictionary<string, Action<GameService>> All { get; } = new Dictionary<string, Action<GameService>>
    {
        ["EventParts"] = static _ => Open(EventType.PartMission, 10),
        ["EventPartsEnd"] = static _ => Open(EventType.PartMission, Everything),
        ["EventHero"] = static _ => OpenPartner(3),
        ["EventHeroEnd"] = static _ => OpenPartner(Everything),
        ["EventHeroStart"] = static _ => ShowAlone(new EventData
        {
            EventType = EventType.PartMissionHeroGrown,
            GroupNum = Partner,
            StrName = "event_data_StrName_12",
            ImageResource1 = "event_bg_partner_bram",
            RibbonColor = ColorType.Yellow,
        }),
        ["EventTalkStart"] = static _ => Open(EventType.PartMissionTalk, 0),
        ["EventTalk"] = static _ => OpenTalk(3),
        ["EventTalkEnd"] = static _ => OpenTalk(Everything),
        ["EventTrade"] = static _ => Open(EventType.Trade, 10),
        ["EventTradeOver"] = static _ => Open(EventType.Trade, 25, missionEndAt: 1),
        ["EventTradeShop"] = static game =>
        {
            Open(EventType.Trade, 10);
            // The trades are set before the shop is shown. The views are then looked up in the top
            // popup, so the page has to be open by now, and at least one trade view must be found
            // for views[0].
            ContentBase.OfScene<EventTradeStall>().SetTradeShopData(game.MetaTableManager.EventRepository.GetEventData(EventType.Trade)!, [.. Sold]);
            var views = new List<EventTradeViewBase>();
            game.PopupManager.GetTopPopup()!.GameObject.GetAllInChildren(views);
            views[0].ShowTradeShop();
        },
        ["EventEpisodes"] = static _ => Open(EventType.TradeEpisode, 14),
        ["EventEpisodesOver"] = static _ => Open(EventType.TradeEpisode, 14, missionEndAt: 1),
    };

    private static EventDataManager Events => GameService.Instance.DataManager.Event;

    /// <param name="type">The kind of event.</param>
    /// <param name="done">How much the player has done in it.</param>
    /// <param name="missionEndAt">When no more coins can be earned; 0 for later.</param>
    private static void Open(EventType type, int done, long missionEndAt = 0)
    {
        // Refilling first gives a fresh list with an event end four days ahead, so changes from an
        // earlier example do not linger. Only rows of the List popup type are filled in, so the
        // type asked for must have one.
        ExamplePlayer.FillEvents();
        var info = Events.GetEventInfos(type)![0];
        info.UserEventMission = MissionsOf(type, info.MetaData!.GroupNum, done);
        // Without a given time, earning stops one day (86,400,000 ms) before the event ends, which
        // leaves it open for three more days.
        info.MissionEndAt = missionEndAt > 0 ? missionEndAt : info.EndAt - 86_400_000;
        ContentBase.OfScene<EventContent>().Open(info.MetaId);
    }

    private static void OpenTalk(int done)
    {
        // Sets this player's preference before the page opens. EventTalkStart goes straight to
        // Open and does not write it.
        Preferences.SetInt($"EventTalkStart_{GameService.Instance.DataManager.User.UserId}_13", 1);
        Open(EventType.PartMissionTalk, done);
    }

    private static void OpenPartner(int done)
    {
        ExamplePlayer.FillEvents();
        // The partner event is filled in as a ChoiceGroup event, but its missions come from the
        // hero group. The chosen group and the missions are set together, then passed back to the
        // manager before the page is opened.
        var info = Events.GetEventInfos(EventType.ChoiceGroup)![0];
        (info.ChoiceGroupNum, info.UserEventMission) = (Partner, MissionsOf(EventType.PartMissionHeroGrown, Partner, done));
        Events.UpdateEventInfo(new EventInfoResponse { EventInfo = [info] });
        ContentBase.OfScene<EventContent>().Open(info.MetaId);
    }

    /// <summary>
    /// Creates the page under the current scene's page view, so a scene with such a view must be
    /// present. The page is initialized with its content before it gets the row, and opened last.
    /// </summary>
    private static void ShowAlone(EventData row)
    {
        var page = LayoutLibrary.Load("UI/OutGame/Event/page").Create<EventListView>(GameService.Instance.SceneController.GetCurScene()!.GetPageView()!.GameObject);
        page.OnInitialize(ContentBase.OfScene<EventContent>());
        page.SetView(new EventInfoData(row));
        page.Open();
    }

    /// <summary>
    /// Builds the missions of a group for a given progress. Trade types share one amount out by
    /// position; the others are walked part by part in key order, with place counting ordinary
    /// missions across all parts.
    /// </summary>
    internal static List<EventMission> MissionsOf(EventType type, int group, int done)
    {
        var tables = GameService.Instance.MetaTableManager;
        if (type is EventType.Trade or EventType.TradeEpisode)
        {
            // Integer division makes later deeds lag behind: with done at 10, the scores are 10,
            // 5, 3, 2 and so on. Score and repetition get the same value.
            return [.. tables.EventTradeRepository.GetGroupDatas(group)!.Select((deed, i) => new EventMission
            {
                MetaId = deed.Id,
                QuestGoal = deed.QuestRepetitionValue,
                QuestScore = done / (i + 1),
                QuestRepetition = done / (i + 1),
            })];
        }

        // Of those that are not taken, the first waits. The rewards of finished parts were taken, but not the last one.
        var missions = new List<EventMission>();
        int place = 0, parts = 0;
        foreach (var part in tables.EventPartMissionRepository.GetGroupDatas(group)!.OrderBy(static part => part.Key))
        {
            // Worked out before the rows are walked, so the position of the group quest within its
            // part does not matter. The upper bound leaves out the group quest: with done at 4 and
            // two parts of three missions plus a group quest, taken is 3, then 1.
            int taken = Math.Clamp(done - place, 0, part.Value.Count - 1);
            foreach (var row in part.Value)
            {
                bool isWhole = row.QuestObject == QuestObject.PartGroupQuest, isTaken = !isWhole && place < done;
                // In that example places 0 to 3 are taken, place 4 has its full score but waits,
                // and place 5 is at a third. A group quest scores the missions taken in its part;
                // one that is alone in its part scores the finished parts instead.
                int score = !isWhole ? (place <= done ? row.QuestObjectValue : row.QuestObjectValue / 3) : part.Value.Count > 1 ? taken : parts;
                missions.Add(new EventMission
                {
                    MetaId = row.Id,
                    PartGroupNum = row.PartGroupNum,
                    GroupQuest = isWhole,
                    QuestGoal = row.QuestObjectValue,
                    QuestScore = score,
                    Rewarded = isTaken,
                });
                // Only ordinary missions move place on. A group quest with company is marked taken
                // once its score reaches the goal, and raises parts; one alone in its part is
                // never marked. Key order matters, because that lone quest sees only parts
                // finished before it.
                if (!isWhole)
                {
                    place++;
                }
                else if (part.Value.Count > 1 && score >= row.QuestObjectValue)
                {
                    parts++;
                    missions[^1].Rewarded = true;
                }
            }
        }
        return missions;
    }
}
