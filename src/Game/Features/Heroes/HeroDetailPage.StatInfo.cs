using Game.Services;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Heroes;

/// <content>One value of the hero.</content>
public sealed partial class HeroDetailPage
{
    public sealed class StatInfo : ContentViewBase
    {
        [Bind] private Button _btn;
        [Bind] private HeroStatIcon _icon;
        [Bind] private CountingText _txtValue;
        [Bind] private Text _txtValuePlus;
        [Bind] private Text _txtValueLevelUp;

        public StatType Type { get; set; }

        /// <summary>The player asks what this value is.</summary>
        [NotInLayout]
        public Action<StatType>? ClickEvent { get; set; }

        /// <param name="value">With everything that adds to it.</param>
        /// <param name="plus">What of that the chosen piece of equipment adds, which stands apart.</param>
        /// <param name="runs">Whether the number runs to its new value.</param>
        public void Show(long value, long plus, bool runs)
        {
            if (runs) _txtValue.Value = value - plus;
            else _txtValue.Jump(value - plus);
            _txtValuePlus.Value = plus == 0 ? "" : $"(+{UIUtils.ToStatString(Type, plus)})";
            Preview(null);
        }

        /// <summary>What a level would make of it; null for nothing.</summary>
        public void Preview(long? value) => _txtValueLevelUp.Value = value is { } next && !Util.IsPercent(Type) && Type != StatType.Mp ? UIUtils.ToStatString(Type, next) : "";

        protected override void OnCreated() => _txtValue.Format = value => UIUtils.ToStatString(Type, value);

        protected override void OnStarted()
        {
            _icon.SetData(Type, false);
            _btn.Clicked += () => ClickEvent?.Invoke(Type);
        }
    }
}
