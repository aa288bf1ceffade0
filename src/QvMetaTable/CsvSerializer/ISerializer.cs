namespace QvMetaTable.CsvSerializer;

/// <summary>Reads the files of one row class.</summary>
public interface ISerializer<T>
{
    List<T> Deserialize(ReadOnlySpan<byte> data);
}
