/*
 * Pairs a player's defences with the attacks made on them and shows both line-ups, the defence's
 * power and the attack's score. Rows are made through Of, which sorts the defences by slot and
 * finds the attack with the same slot; the private constructor derives the values, and Show copies
 * them into the widgets. A defence without an attack still gets its row.
 */
using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvApiModels.League.TopHonor;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>A defence, who attacked it, and what that attack brought.</summary>
public sealed class TopHonorTournamentDefenceRecordListItem : ListItem<TopHonorTournamentDefenceRecordListItem.ItemData>
{
    [Bind] private Text _txt;
    [Bind] private Text _txtPower;
    [Bind] private Text _txtScore;
    [Bind] private UIHeroIcon[] _defenceHeroIcons = [];
    [Bind] private UIHeroIcon[] _attackHeroIcons = [];
    [Bind] private GameObject _goNoAttack;

    protected override void Show(ItemData data)
    {
        _txt.Value = LocalText.GetStringFormat("Top_Honor_Tournament_Defense_Count", data.Index);
        _txtPower.Value = data.Power.ToString("n0", CultureInfo.InvariantCulture);
        _txtScore.Value = data.Score.ToString("n0", CultureInfo.InvariantCulture);
        TopHonorLeagueListItem.ShowHeroes(_defenceHeroIcons, data.DefenceHeroIconDatas);
        TopHonorLeagueListItem.ShowHeroes(_attackHeroIcons, data.AttackHeroIconDatas);
        // This goes by the attacker's icons and not by the score, so an attack that brought 0 is
        // not taken for none.
        _goNoAttack.SetActive(data.AttackHeroIconDatas.Count == 0);
    }

    public sealed class ItemData : ListItemData
    {
        private ItemData(long userId, TournamentDeck defence, TournamentAttackDeck? attack)
        {
            (Index, Score) = (defence.Slot, attack?.Score ?? 0);
            // An attack without heroes counts as none, just like null, and leaves the defence in
            // full colour.
            bool isGray = attack?.CostumedHeroes is { Count: > 0 };
            DefenceHeroIconDatas = TopHonorLeagueListItem.IconsOf(defence.CostumedHeroes, isGray);
            AttackHeroIconDatas = TopHonorLeagueListItem.IconsOf(attack?.CostumedHeroes);
            // The power is asked for by the defences' owner. The tournament content hands that
            // player's match info to the same manager before it builds these rows.
            Power = DataManager.TopHonor.GetOpponentPower(userId, defence.CostumedHeroes);
        }

        public int Power { get; }

        public int Score { get; }

        public List<UIHeroIcon.Data> DefenceHeroIconDatas { get; }

        public List<UIHeroIcon.Data> AttackHeroIconDatas { get; }

        /// <summary>All defences of a player, by their slots.</summary>
        public static List<ItemData> Of(long userId, TournamentUserResponse info) =>
            [.. (info.DefenceDecks ?? []).OrderBy(static deck => deck.Slot).Select(deck => new ItemData(userId, deck, info.AttackDecks?.Find(attack => attack.Slot == deck.Slot)))];
    }
}
