/*
 * Lists the passive skills a piece can get below the one it has now. SetData turns the ids into
 * row data and fills the list; taps reach OnClick_Row, which keeps at most one row open by way of
 * the IsSelect flags in _datas.
 */
using Game.Ui.Popups;
using Game.Ui.Rows.Heroes;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>All passive skills that a piece of this kind can have. A tap on one opens it, and closes the one before.</summary>
public sealed class HeroEquipPassiveListPopup : Popup
{
    [Bind] private HeroEquipPassiveSlot _curPassive;
    [Bind] private ListView _list;
    [Bind] private Button _btnConfirm;

    private EquipPassiveListItem.EquipPassiveListItemData[] _datas = [];

    public void SetData(int curPassiveSkillId, IReadOnlyList<int> passiveIds)
    {
        _curPassive.SetData(curPassiveSkillId);
        // Ids without a table row are dropped, so list indexes count along _datas and not along
        // passiveIds.
        _datas = [.. passiveIds.Select(static id => MetaTableManager.PassiveSkillRepository.Get(id)).Where(static row => row != null)
            .Select(static row => new EquipPassiveListItem.EquipPassiveListItemData(row))];
        _list.Init<EquipPassiveListItem>(_datas.Length, (row, i) => row.UpdateView(_datas[i]), (_, i) => OnClick_Row(i));
        _list.Refill();
    }

    protected override void OnStarted() => _btnConfirm.Clicked += Close;

    private void OnClick_Row(int index)
    {
        for (int i = 0; i < _datas.Length; i++)
        {
            // With row 2 open, a tap on 4 closes 2 and opens 4; another tap on 4 closes it, as
            // IsSelect is already true.
            bool isOpen = i == index && !_datas[i].IsSelect;
            if (_datas[i].IsSelect == isOpen) continue;
            _datas[i].IsSelect = isOpen;
            // A row may have no view at the moment; its flag in _datas is set all the same.
            var row = _list.RowAt<EquipPassiveListItem>(i);
            if (row != null) row.SetSelect(isOpen, true, null);
        }
    }
}
