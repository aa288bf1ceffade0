/*
 * Shows the popups that belong to a hero, their equipment and the hero reset. The equipment and
 * skill entries start from OpenHero, which opens the hero page only when it isn't already up and
 * returns its content; their popups are then opened from that content or filled from its Row. The
 * two unit popups need no page and take their hero from Leo.
 */
using Game.Features.Heroes;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Showings.Interface;

/// <content>What lies over the page of a hero.</content>
public static partial class PopupExamples
{
    private const int Weapon = 0;
    /// <summary>
    /// The reinforce result gets 801 and the passive change gets 802, so a new value here moves
    /// both.
    /// </summary>
    private const int KeenEdge = 801;
    /// <summary>
    /// Milliseconds, because it is added to a millisecond clock: the offer ends 100 seconds after
    /// the example is opened.
    /// </summary>
    private const int OfferHolds = 100_000;

    private static Dictionary<PopupId, Action<PopupManager>> Heroes() => new()
    {
        [PopupId.CommonUnitInfo] = static popups => PageExamples.Finish(popups.OpenCommonUnitInfoPopup(Leo(), false, true)),
        [PopupId.CommonUnitAppearSpeech] = static popups => PageExamples.Finish(
            popups.OpenCommonUnitAppearSpeech(GameService.Instance.MetaTableManager.UnitScriptGroupRepository.Get(Leo().UnitDialogScriptId)!.FirstGet!)),
        [PopupId.InitializationHero] = static _ =>
        {
            PageExamples.OpenBelow(PageId.InitializationHero);
            var resets = ContentBase.OfScene<InitializationHeroContent>();
            resets.Choose(InitializationType.Equipment);
            // The list is read after Choose and must hold at least one hero, or the index throws.
            resets.Select(resets.HeroListItemDatas[0]);
            resets.ShowConfirmPopup();
        },
        [PopupId.HeroSkillInfo] = static _ => PageExamples.Finish(OpenHero().OpenSkillInfoPopup()),
        [PopupId.HeroEquipInfo] = static _ => OpenHero().OnEquipInfoPopup(Weapon),
        [PopupId.HeroEquipReinforce] = static _ =>
        {
            var hero = OpenHero();
            PageExamples.Finish(hero.OnHeroEquipInfoPopup(hero.Row.EquipListItemDatas[Weapon]));
        },
        [PopupId.HeroEquipResult] = static popups =>
        {
            var piece = OpenHero().Row.EquipListItemDatas[Weapon];
            // The result is told as one step up to the present count: a piece at 5 is shown going
            // from 4 to 5, and its own data isn't changed.
            popups.OpenPopup(PopupId.HeroEquipResult, popup =>
                ((HeroEquipReinforceResultPopup)popup).SetData(new HeroEquipReinforceResultPopup.ResultData(piece, piece.ReinforceCount - 1, piece.ReinforceCount, true, KeenEdge)));
        },
        [PopupId.HeroEquipPassiveChange] = static _ => OpenHero().OnEquipPassivePopup(Weapon),
        [PopupId.HeroEquipPassiveList] = static _ =>
        {
            OpenHero().OnEquipPassivePopup(Weapon);
            ContentBase.OfScene<HeroEquipPassiveContent>().OnPassiveList();
        },
        [PopupId.HeroEquipPassiveChangeResult] = static _ =>
        {
            OpenHero().OnEquipPassivePopup(Weapon);
            ContentBase.OfScene<HeroEquipPassiveContent>().OnResChange(KeenEdge + 1, Game.Services.Util.GetCurrentTimeStampMilliseconds() + OfferHolds);
        },
    };

    /// <summary>
    /// Takes the first unit born with six stars in table order; First throws if the table has none.
    /// </summary>
    private static UnitData Leo() => GameService.Instance.MetaTableManager.UnitRepository.GetValues().First(static unit => unit.BirthGrade == BirthGrade.Star6);

    /// <summary>
    /// A missing page, another page or a hero page that isn't opened all fail the pattern, so each
    /// leads to opening a new one.
    /// </summary>
    private static HeroDetailContent OpenHero()
    {
        if (GameService.Instance.PageManager.CurrentPage is not HeroDetailPage { IsOpened: true }) PageExamples.OpenBelow(PageId.HeroDetail);
        return ContentBase.OfScene<HeroDetailContent>();
    }
}
