using QvMetaTable.Base;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Repositories;

/// <summary>Boxes and what is in them. The entries of a box have the order of their places.</summary>
public abstract class BoxRepository<T> : QvRepository<T>, IVerify where T : class, IBoxEntry, new()
{
    private readonly RowGroups<T, int> _boxes = new(entry => entry.Id);

    /// <summary>The entries of a box. An unknown box is an error, as in all lookups here.</summary>
    public IReadOnlyList<T> Get(int id) => _boxes[id];

    /// <summary>The entries of a box, or null when there is none of this id.</summary>
    public IReadOnlyList<T>? Find(int id) => _boxes.Get(id);

    public T? Get(int id, int rewardNum) => _boxes[id].FirstOrDefault(entry => entry.RewardNum == rewardNum);

    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var entries = _boxes.All.SelectMany(box => box.Value).Select(entry => KeyValuePair.Create(entry.Id, entry));
        (bool success, string report) = VerifyUtils.VerifyRows(TableFileName, entries, service);
        foreach ((int id, List<T> box) in _boxes.All)
        {
            if (FindFault(box) is not { } fault)
                continue;
            report += $"ID : {id}\n{fault}\n";
            success = false;
        }

        return (success, report);
    }

    /// <summary>What is wrong with a box as a whole, or null.</summary>
    protected abstract string? FindFault(IReadOnlyList<T> box);

    protected override void Postprocess(IReadOnlyList<T> loaded) => _boxes.Replace(loaded.OrderBy(entry => entry.RewardNum));
}
