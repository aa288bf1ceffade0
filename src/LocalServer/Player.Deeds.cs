using QvMetaTable.Defines;

namespace LocalServer;

/// <content>What missions, achievements, titles and offers count.</content>
internal sealed partial class Player
{
    /// <summary>The player has done this so many more times, or for so much more. The subject is the stage, hero or currency, if there is one.</summary>
    public void Did(QuestObject what, long amount = 1, int subject = 0)
    {
        if (amount > 0) Record(new Deed(what, subject, amount, IsPeak: false));
    }

    /// <summary>The player stands at this level, tier or number now. The highest so far is what counts.</summary>
    public void Reached(QuestObject what, long value, int subject = 0) => Record(new Deed(what, subject, value, IsPeak: true));

    /// <summary>Since the account began: the sum of <see cref="Did"/>, or the highest of <see cref="Reached"/>. Subject 0 stands for any.</summary>
    public long Tally(QuestObject what, int subject = 0) => State<DeedTally>().Of(what, subject);

    private void Record(Deed deed)
    {
        State<DeedTally>().Add(deed);
        foreach (Action<Player, Deed> listener in call.Realm.Routes.OnDeed) listener(this, deed);
    }
}
