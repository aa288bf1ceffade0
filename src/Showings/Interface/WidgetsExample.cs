using Game.Ui;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using InventoryItem = QvApiModels.Inventory.ListResponse.InventoryItem;

namespace Showings.Interface;

/// <summary>The small pieces that fill themselves, side by side.</summary>
public sealed class WidgetsExample : ContentViewBase
{
    private const int Gold = 9100000;
    private const int Diamonds = 9100005;

    [Bind] private UIStarGrade[] _stars = [];
    [Bind] private UICurrency[] _money = [];
    [Bind] private UIMonsterName[] _names = [];
    [Bind] private UISpeech _speech;
    [Bind] private UIEmptyListView _empty;
    [Bind] private LobbyCommonHero _foe;
    [Bind] private LobbyCommonItem _item;

    protected override void OnStarted()
    {
        _stars[0].SetStarGrade(5, false, 2);
        _stars[1].SetStarGrade(6, true, 0);
        _stars[2].SetStarGrade(3, false, 0);
        _stars[1].StartStarAnim();
        _money[0].SetData(Gold, RewardType.Currency);
        _money[1].SetData(Diamonds, RewardType.Currency);
        var monster = MetaTableManager.MonsterRepository.GetValues()[0];
        _names[0].SetData(new UIMonsterName.NameData(monster, monster.StrName!));
        _names[1].SetData(new UIMonsterName.NameData(null, monster.StrName!));
        _speech.SetPlaySpeech("Welcome back! Somebody has eaten all the cake, and it was not me.");
        _empty.UpdateView("Common_Search_Empty");
        _foe.Set_MobInfo(MetaTableManager.UnitRepository.GetValues()[0], 12);
        _item.Set_Info(new InventoryItem { ItemMetaId = MetaTableManager.ItemRepository.GetValues()[0].Id, Count = 3 });
    }
}
