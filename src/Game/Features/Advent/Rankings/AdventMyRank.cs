/*
 * Shows the player's tier, points and place, or dashes when they have none. UpdateView keeps the
 * Data it is given, so a later tap can tell the listener whether there is a place. Data itself
 * fills in for a missing ranking entry from the local user and derives tier and rank text from the
 * order and the number of ranked players.
 */
using System.Globalization;
using Game.Data;
using Game.Shell;
using Game.Ui;
using QvApiModels.Advent;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Advent.Rankings;

/// <summary>The player's own card in the parade's ranking.</summary>
public sealed class AdventMyRank : ContentViewBase
{
    private const string Nothing = "-";

    [Bind] private Button _btn;
    [Bind] private GameObject _goNone;
    [Bind] private AdventPerson _person;
    [Bind] private Image _imgTier;
    [Bind] private Text _txtPoint;
    [Bind] private Text _txtSeasonPoint;

    private Data? _data;

    /// <summary>Hears of a tap, and whether the player has no place yet.</summary>
    [NotInLayout]
    public Action<bool>? ClickEvent { get; set; }

    public void UpdateView(Data data)
    {
        _data = data;
        _goNone.SetActive(data.IsNone);
        _imgTier.GameObject.SetActive(!data.IsNone);
        _imgTier.Sprite = AtlasService.GetAdventTier(data.TierType);
        _person.Show(data.Player);
        // The points carry separators, with the rank text in brackets: 12345 points begin as
        // "12,345 (". The invariant culture keeps the commas the same in every locale.
        _txtPoint.Value = data.IsNone ? Nothing : string.Create(CultureInfo.InvariantCulture, $"{data.Player.Point:n0} ({data.StrRank})");
        _txtSeasonPoint.Value = data.IsNone ? Nothing : data.Player.SeasonPoint.ToString("n0", CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Only data with a place gives false; a tap before the first update, while `_data` is null,
    /// counts as no place.
    /// </summary>
    protected override void OnStarted() => _btn.Clicked += () => ClickEvent?.Invoke(_data is not { IsNone: false });

    /// <summary>The player's place.</summary>
    /// <param name="player">Null for somebody whom the ranking does not know.</param>
    /// <param name="totalUser">How many have a place.</param>
    public sealed class Data(AdventRankingList? player, long totalUser)
    {
        /// <summary>
        /// Never null, so the card can show name and level even for a player without an entry.
        /// </summary>
        public AdventRankingList Player { get; } = player ?? Describe();

        /// <summary>
        /// Places count from 1, so an order of 0 or below means no place.
        /// </summary>
        public bool IsNone => Player.RankingOrder < 1;

        /// <summary>
        /// Worked out once, on construction. A null player asks for place 0, and GetTier falls back
        /// to Bronze when the table returns nothing.
        /// </summary>
        public AdventTierType TierType { get; } = GetTier(player?.RankingOrder ?? 0, totalUser);

        public string StrRank => AdventDataManager.GetStringRank(Player.RankingOrder, totalUser);

        /// <summary>The tier of a place in the current parade.</summary>
        public static AdventTierType GetTier(long order, long totalUser) => GameService.Instance.MetaTableManager.AdventTierRewardRepository
            .GetData(GameService.Instance.DataManager.Advent.CurrentAdventData?.RewardGroupNum ?? 0, order, totalUser)?.TierType ?? AdventTierType.Bronze;

        private static AdventRankingList Describe()
        {
            var user = GameService.Instance.DataManager.User;
            return new AdventRankingList { UserId = user.UserId, NickName = user.User?.Nickname, Level = user.User?.Level ?? 1 };
        }
    }
}
